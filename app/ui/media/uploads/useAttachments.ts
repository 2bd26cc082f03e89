import { useState } from 'react';

import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { LocalFile } from '@/platform/files/types';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { useCreateFileMutation } from './useCreateFileMutation';

/** A chosen file, or an uploaded one of which only the URL is known. */
export type Attachment = Pick<LocalFile, 'uri'> & Partial<LocalFile>;

/** The id of an uploaded file, or the file itself with `isReturnBinary`. */
export type FileValue = string | LocalFile;

export interface AttachmentsOptions {
  value?: FileValue | readonly FileValue[] | null;
  onChange: (value: FileValue | FileValue[] | null) => void;
  multiple?: boolean;
  fileType?: FileControllerCreatePathEnum;
  /** Passes the files to the form, which uploads them. */
  isReturnBinary?: boolean;
  /** Used once, also when they arrive late, unless the user has attached a file before. */
  initialAttachments?: readonly Attachment[] | null;
}

const withName = ({
  uri,
  name = uri.split('/').pop() ?? '',
  type = 'image/jpeg',
}: Attachment): LocalFile => ({
  uri,
  name,
  type,
});

/** The files of a picker: uploads them and updates the form field. */
export function useAttachments({
  value,
  onChange,
  multiple = false,
  fileType = FileControllerCreatePathEnum.UsersDocuments,
  isReturnBinary = false,
  initialAttachments,
}: AttachmentsOptions) {
  const { translations } = useLocale();
  const dispatchToast = useToastsDispatch();
  const { mutateAsync: createFile } = useCreateFileMutation();
  const [attachments, setAttachments] = useState<readonly Attachment[]>([]);
  const [hasStarted, setHasStarted] = useState(false);
  const [isUploading, setIsUploading] = useState(false);

  if (initialAttachments && !hasStarted) {
    setHasStarted(true);
    setAttachments(initialAttachments);
  }

  const report = (values: readonly FileValue[]) => onChange(multiple ? [...values] : (values[0] ?? null));

  const upload = async (files: readonly LocalFile[]): Promise<FileValue[]> => {
    if (isReturnBinary) return [...files];
    const records = await Promise.all(files.map((file) => createFile({ file, type: fileType })));
    return records.map(({ id }) => id);
  };

  const showError = (error: unknown) => {
    aLogger.warn(error);
    dispatchToast({
      actionType: 'push',
      type: ToastType.Error,
      message: translations.errorBoundary.title,
      isAutoDismissible: true,
    });
  };

  /** Shows the new list at once and restores the old one when the upload fails. Uploads all files again. */
  const change = async (next: readonly Attachment[]) => {
    setHasStarted(true);
    setAttachments(next);
    setIsUploading(true);
    try {
      report(await upload(next.map(withName)));
    } catch (error) {
      setAttachments(attachments);
      showError(error);
    } finally {
      setIsUploading(false);
    }
  };

  const remove = (index: number) => {
    const others = <Item>(items: readonly Item[]) => items.filter((_, other) => other !== index);
    setAttachments(others(attachments));
    report(Array.isArray(value) ? others(value) : []);
  };

  return { attachments, isUploading, change, remove, showError };
}
