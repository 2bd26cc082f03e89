import { useQuery } from '@tanstack/react-query';
import { create } from 'axios';

/** Files of stories lie anywhere, so no header or cookie of the backend goes there. */
const outside = create({ timeout: 30_000 });

/** The content of a slide's Lottie file. */
export const useStoryAnimationQuery = (address: string) =>
  useQuery({
    queryKey: ['stories', 'animation', address],
    queryFn: async () => {
      const { data } = await outside.get<{ layers?: unknown } | null>(address);
      // The player would crash on anything else.
      if (!Array.isArray(data?.layers)) throw new Error('The file is no animation');
      return data;
    },
    staleTime: Infinity,
    retryOnMount: true,
  });
