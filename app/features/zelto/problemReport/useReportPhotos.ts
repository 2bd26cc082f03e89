import { useRef, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { usePhotoUpload } from '@/ui/media/uploads/usePhotoUpload';

import { type Attachment, uploadAttachment } from './reportFiles';

export const MAX_REPORT_PHOTOS = 5;

interface Photos {
  files: Attachment[];
  /** The number of running uploads. They count towards the limit. */
  uploading: number;
  /** The user has selected more photos than allowed. */
  isOverLimit: boolean;
}

const getFreeSlots = ({ files, uploading }: Photos) => MAX_REPORT_PHOTOS - files.length - uploading;

/** Uploads photos when they are selected. If one upload fails, its whole selection is dropped. */
export function useReportPhotos(onFailure: (failure: unknown) => void) {
  const [photos, setPhotos] = useState<Photos>({ files: [], uploading: 0, isOverLimit: false });
  const latest = useRef(photos);
  const picks = useRef(new Set<Promise<boolean>>());
  const { choosePhoto } = usePhotoUpload(getFreeSlots(photos));

  const change = (changes: Partial<Photos>) => {
    latest.current = { ...latest.current, ...changes };
    setPhotos(latest.current);
  };

  const pickAndUpload = async () => {
    const { assets } = await choosePhoto(true);
    const taken = assets.slice(0, getFreeSlots(latest.current));
    change({ uploading: latest.current.uploading + taken.length, isOverLimit: taken.length < assets.length });
    try {
      const uploaded = await Promise.all(taken.map(uploadAttachment));
      change({ files: [...latest.current.files, ...uploaded] });
    } finally {
      change({ uploading: latest.current.uploading - taken.length });
    }
  };

  const add = () => {
    if (getFreeSlots(latest.current) <= 0) return change({ isOverLimit: true });
    const pick = pickAndUpload()
      .then(
        () => true,
        (failure: unknown) => {
          aLogger.debugError(failure);
          onFailure(failure);
          return false;
        },
      )
      .finally(() => picks.current.delete(pick));
    picks.current.add(pick);
  };

  return {
    ...photos,
    add,
    remove: (id: string) =>
      change({ files: latest.current.files.filter((file) => file.id !== id), isOverLimit: false }),
    /** Resolves with the photos after all uploads, or with null if one has failed (`onFailure` reports it). */
    whenUploaded: async () =>
      (await Promise.all(picks.current)).every(Boolean) ? latest.current.files : null,
  };
}

export type ReportPhotos = ReturnType<typeof useReportPhotos>;
