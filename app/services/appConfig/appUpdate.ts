import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { AppVersionsApi } from '@/services/backend/registry/content';
import { IS_DEV } from '@/services/constants/flags';
import { readList } from '@/services/query/responses';
import { useAppDetails } from '@/services/utils/appDetails';

/** Whether the newest version's first differing part is the greater; parts that one side lacks do not count. */
export function isVersionLegacy(newest: string, installed: string): boolean {
  if (IS_DEV) return false;
  const installedParts = installed.split('.').map(Number);
  for (const [index, part] of newest.split('.').map(Number).entries()) {
    const installedPart = installedParts[index] ?? NaN;
    // What is no number differs from everything and is greater than nothing.
    if (part !== installedPart) return part > installedPart;
  }
  return false;
}

/** True when the app store has a newer version than the installed one. */
export function useIsAppNeedsUpdateQuery(options?: Partial<UseQueryOptions<boolean>>) {
  const { appVersion } = useAppDetails();
  return useQuery<boolean>({
    queryKey: ['versions', 'list', appVersion],
    queryFn: async () => {
      const [actual] = readList(await AppVersionsApi.appVersionControllerFindActualVersions());
      return isVersionLegacy(actual?.version ?? '', appVersion);
    },
    ...options,
  });
}
