import { useMutation } from '@tanstack/react-query';

import type { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { LocalFile } from '@/platform/uploads/types';
import { FilesApi } from '@/services/backend/registry/files';

interface NewFile {
  file: LocalFile;
  /** What the file is for. */
  type: FileControllerCreatePathEnum;
}

/** Uploads one file and gives its record. */
export const useCreateFileMutation = () =>
  useMutation({
    // A loader covers the app meanwhile: without a network the upload must fail, not wait for one.
    networkMode: 'always',
    mutationFn: async ({ file, type }: NewFile) => (await FilesApi.fileControllerCreate(type, file)).data,
  });
