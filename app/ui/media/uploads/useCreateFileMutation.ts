/*
 * Uploads one file under the given type and resolves to the record read from the response;
 * `useAttachments` runs it once per file and keeps each record's `id`.
 */
import { useMutation } from '@tanstack/react-query';

import type { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { LocalFile } from '@/platform/files/types';
import { FilesApi } from '@/services/backend/registry/files';
import { readRecord } from '@/services/query/responses';

interface NewFile {
  file: LocalFile;
  type: FileControllerCreatePathEnum;
}

export const useCreateFileMutation = () =>
  useMutation({
    mutationFn: async ({ file, type }: NewFile) =>
      readRecord(await FilesApi.fileControllerCreate(type, file)),
  });
