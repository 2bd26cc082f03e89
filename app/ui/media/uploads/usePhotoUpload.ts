import { useMemo, useState } from 'react';

import type { LocalFile } from '@/platform/files/types';
import { pickFromLibrary, takeWithCamera } from '@/platform/photoPicker';
import type { MediaKind, PickedMedia } from '@/platform/photoPicker/types';

import { checkCameraAccess } from './cameraAccess';
import { getFailures, type MediaValidator } from './mediaValidators';
import { prepareMedia } from './prepareMedia';

export interface PhotoUploadResult {
  /** Ready for upload, in the order of selection. */
  assets: LocalFile[];
  didCancel?: boolean;
  /** The number of files that the validators have refused. */
  nonValidationCount?: number;
  /** The reasons, without duplicates. */
  nonValidationMessages?: string[];
}

const cancelled = (): PhotoUploadResult => ({ assets: [], didCancel: true });

async function prepareAll(
  kind: MediaKind,
  picked: readonly PickedMedia[],
  validators: readonly MediaValidator[],
): Promise<PhotoUploadResult> {
  const assets: LocalFile[] = [];
  const messages = new Set<string>();
  // One after another: phones lack the memory and the video encoders for several files at once.
  for (const media of picked) {
    const prepared = await prepareMedia(kind, media);
    const failures = getFailures(prepared, validators);
    failures.forEach((title) => messages.add(title));
    const { fileName: name, type, uri } = prepared;
    if (!failures.length) assets.push({ name, type, uri });
  }
  return {
    assets,
    nonValidationCount: picked.length - assets.length,
    nonValidationMessages: [...messages],
  };
}

/** Takes or chooses photos and videos and prepares them for upload. `limit` 0 means no limit. */
export function usePhotoUpload(limit?: number) {
  const [isPreparing, setIsPreparing] = useState(false);
  const pickers = useMemo(() => {
    const prepare: typeof prepareAll = (...args) => {
      setIsPreparing(true);
      return prepareAll(...args).finally(() => setIsPreparing(false));
    };
    return {
      choosePhoto: async (
        isMultiple = false,
        kind: MediaKind = 'photo',
        validators: readonly MediaValidator[] = [],
      ): Promise<PhotoUploadResult> => {
        const picked = await pickFromLibrary({ kind, limit: limit ?? (isMultiple ? 0 : 1) });
        return picked.length ? prepare(kind, picked, validators) : cancelled();
      },

      /** `maxDuration` is in seconds. Without validators the result contains only the file. */
      takePhoto: async (
        kind: MediaKind = 'photo',
        validators?: readonly MediaValidator[],
        maxDuration?: number,
      ): Promise<PhotoUploadResult> => {
        if (!(await checkCameraAccess())) return cancelled();
        const shot = await takeWithCamera({ kind, maxDuration });
        if (!shot) return cancelled();
        const result = await prepare(kind, [shot], validators ?? []);
        return validators ? result : { assets: result.assets };
      },
    };
  }, [limit]);
  return { ...pickers, isPreparing };
}
