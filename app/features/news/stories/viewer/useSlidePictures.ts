import { Image } from 'expo-image';
import { useEffect, useState } from 'react';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { withTimeout } from '@/platform/withTimeout';

const FIRST_PICTURE_PATIENCE = 3000;
const PARALLEL_REQUESTS = 2;

const getPicture = ({ backgroundImageUrl: url }: StoryPageResponse) =>
  url?.startsWith('http') ? url : undefined;

/** Whether the picture is in the image cache now. */
async function prefetch(url: string): Promise<boolean> {
  try {
    return !!(await Image.getCachePathAsync(url)) || (await Image.prefetch(url));
  } catch {
    return false;
  }
}

/** Fetches two at a time and gives up at the first failure: a slide that is shown loads its own picture anyway. */
async function preloadImages(queue: string[]): Promise<void> {
  const work = async () => {
    for (let url = queue.shift(); url; url = queue.shift()) {
      if (!(await prefetch(url))) queue.length = 0;
    }
  };
  await Promise.all(Array.from({ length: PARALLEL_REQUESTS }, work));
}

/** Fetches the pictures of the slides ahead, once. True when the first slide's has come, has failed or is late. */
export function useSlidePictures(slides: StoryPageResponse[]): boolean {
  const [pictures] = useState(() => slides.map(getPicture));
  const [isReady, setIsReady] = useState(!pictures[0]);

  useEffect(() => {
    const [first, ...later] = pictures;
    const queue = later.filter((url) => url !== undefined);
    const load = async () => {
      if (first)
        await withTimeout(prefetch(first), FIRST_PICTURE_PATIENCE, 'First picture').catch(() => false);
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
