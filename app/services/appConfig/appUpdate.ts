import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { AppVersionsApi } from '@/services/backend/registry/content';
import { IS_DEV } from '@/services/constants/flags';
import { readList } from '@/services/query/responses';
import { useAppDetails } from '@/services/utils/appDetails';

/** Compares the first part that is different. Missing parts do not count: 1.2.1 is not newer than 1.2. */
export function isVersionLegacy(newest: string, installed: string): boolean {
  if (IS_DEV) return false;
  const installedParts = installed.split('.').map(Number);
  for (const [index, part] of newest.split('.').map(Number).entries()) {
    const installedPart = installedParts[index] ?? NaN;
    // A missing or malformed part is NaN, which is different from every number but never greater.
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
