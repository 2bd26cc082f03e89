import { useRef, useState } from 'react';

/** Lets a list write to the car once at a time; `work` is the caller's description of the running write. */
export function useOneWrite<Work>() {
  const [work, setWork] = useState<Work>();
  const isBusy = useRef(false);

  /** False also when another write is running, and this one was not begun. */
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
