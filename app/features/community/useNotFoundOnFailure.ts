import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { getStatus } from '@/services/errors/apiErrorBody';
import { isRefusal } from '@/services/errors/isRefusal';
import type { ReadableQuery } from '@/services/query/useQueryState';

type Subject = Pick<ReadableQuery, 'error' | 'fetchStatus' | 'isError' | 'isFetchedAfterMount'>;

/** True only if the service has refused the request. A network error or a 500 does not mean "deleted". */
export const isSubjectGone = ({ error, fetchStatus, isError, isFetchedAfterMount }: Subject): boolean =>
  // `isFetchedAfterMount`: an error cached by an earlier screen is fetched again first.
  isError && fetchStatus === 'idle' && isFetchedAfterMount && isRefusal(error) && getStatus(error) !== 401;

/** Replaces the focused screen with "NotFound" if its post or member has been deleted. */
export function useNotFoundOnFailure(query: Subject, title?: string): void {
  const navigation = useAppNavigation();
  const isDue = useIsFocused() && isSubjectGone(query);
  useEffect(() => {
    if (isDue && navigation.isFocused()) navigation.replace('NotFound', { title });
  }, [isDue, navigation, title]);
}
