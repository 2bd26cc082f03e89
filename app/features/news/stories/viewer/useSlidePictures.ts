import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { withTimeout } from '@/platform/withTimeout';

const FIRST_PICTURE_TIMEOUT_MS = 3000;
const PARALLEL_REQUESTS = 2;

const getPicture = ({ backgroundImageUrl: url }: StoryPageResponse) =>
  url?.startsWith('http') ? url : undefined;

/** Loads the picture into the image cache. Resolves to false if this fails. */
async function prefetch(url: string): Promise<boolean> {
  try {
    return !!(await Image.getCachePathAsync(url)) || (await Image.prefetch(url));
  } catch {
    return false;
  }
}

/** Loads two pictures at a time. Stops after the first error, because each slide also loads its picture itself. */
async function preloadImages(queue: string[]): Promise<void> {
  const work = async () => {
    for (let url = queue.shift(); url; url = queue.shift()) {
      if (!(await prefetch(url))) queue.length = 0;
    }
  };
  await Promise.all(Array.from({ length: PARALLEL_REQUESTS }, work));
}

/** Preloads the pictures of all slides. Returns true when the first picture has loaded, failed or timed out. */
export function useSlidePictures(slides: StoryPageResponse[]): boolean {
  const [pictures] = useState(() => slides.map(getPicture));
  const [isReady, setIsReady] = useState(!pictures[0]);

  useEffect(() => {
    const [first, ...later] = pictures;
    const queue = later.filter((url) => url !== undefined);
    const load = async () => {
      if (first)
        await withTimeout(prefetch(first), FIRST_PICTURE_TIMEOUT_MS, 'First picture').catch(() => false);
      setIsReady(true);
      await preloadImages(queue);
    };
    void load();
    return () => {
      queue.length = 0;
    };
  }, [pictures]);

  return isReady;
}
