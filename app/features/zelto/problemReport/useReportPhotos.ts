import { useRef, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { usePhotoUpload } from '@/ui/media/uploads/usePhotoUpload';

import { type Attachment, uploadAttachment } from './reportFiles';

export const MAX_REPORT_PHOTOS = 5;

interface Photos {
  files: Attachment[];
  /** How many are on their way; they take their places at once. */
  uploading: number;
  /** The user has asked for more than there is room for. */
  isOverLimit: boolean;
}

const getRoom = ({ files, uploading }: Photos) => MAX_REPORT_PHOTOS - files.length - uploading;

/** The photos of a report, uploaded as they are picked. Picks may overlap; each joins whole or not at all. */
export function useReportPhotos(onFailure: (failure: unknown) => void) {
  const [photos, setPhotos] = useState<Photos>({ files: [], uploading: 0, isOverLimit: false });
  const latest = useRef(photos);
  const picks = useRef(new Set<Promise<boolean>>());
  const { choosePhoto } = usePhotoUpload(getRoom(photos));

  const change = (changes: Partial<Photos>) => {
    latest.current = { ...latest.current, ...changes };
    setPhotos(latest.current);
  };

  const pickAndUpload = async () => {
    const { assets } = await choosePhoto(true);
    const taken = assets.slice(0, getRoom(latest.current));
    change({ uploading: latest.current.uploading + taken.length, isOverLimit: taken.length < assets.length });
    try {
      const uploaded = await Promise.all(taken.map(uploadAttachment));
      change({ files: [...latest.current.files, ...uploaded] });
    } finally {
      change({ uploading: latest.current.uploading - taken.length });
    }
  };

  const add = () => {
    if (getRoom(latest.current) <= 0) return change({ isOverLimit: true });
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
    /** The photos once all picks have ended; null when one of these has failed, which the user has been told. */
    whenUploaded: async () =>
      (await Promise.all(picks.current)).every(Boolean) ? latest.current.files : null,
  };
}

export type ReportPhotos = ReturnType<typeof useReportPhotos>;
