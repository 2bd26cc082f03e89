import { useQuery } from '@tanstack/react-query';
import { create } from 'axios';

/** Security: plain axios without the app's headers and cookies, because the files may be on any host. */
const plainAxios = create({ timeout: 30_000 });

export const useStoryAnimationQuery = (url: string) =>
  useQuery({
    queryKey: ['stories', 'animation', url],
    queryFn: async () => {
      const { data } = await plainAxios.get<{ layers?: unknown } | null>(url);
      // The player crashes if the file is not a Lottie animation.
      if (!Array.isArray(data?.layers)) throw new Error('The file is not a Lottie animation');
      return data;
    },
    staleTime: Infinity,
    retryOnMount: true,
  });
