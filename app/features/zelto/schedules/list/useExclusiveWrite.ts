import { useRef, useState } from 'react';

/** Allows one write to the car at a time. `work` is the caller's description of the running write. */
export function useExclusiveWrite<Work>() {
  const [work, setWork] = useState<Work>();
  const isBusy = useRef(false);

  /** Resolves with false also if another write is running: then this one is not started. */
  const run = async (next: Work, write: () => Promise<boolean>): Promise<boolean> => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setWork(next);
    try {
      return await write();
    } finally {
      isBusy.current = false;
      setWork(undefined);
    }
  };

  return { work, run };
}
