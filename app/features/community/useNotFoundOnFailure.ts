import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { getStatus } from '@/services/errors/apiErrorBody';
import { isRefusal } from '@/services/errors/isRefusal';
import type { ReadableQuery } from '@/services/query/useQueryState';

type Subject = Pick<ReadableQuery, 'error' | 'fetchStatus' | 'isError' | 'isFetchedAfterMount'>;

/** What is on screen is gone only when the service says so. One that is down or out of reach tells nothing. */
export const isSubjectGone = ({ error, fetchStatus, isError, isFetchedAfterMount }: Subject): boolean =>
  // The failure of an earlier screen is asked for again first.
  isError && fetchStatus === 'idle' && isFetchedAfterMount && isRefusal(error) && getStatus(error) !== 401;

/** Puts "NotFound" in the place of a screen whose subject is gone, once that screen is on top. */
export function useNotFoundOnFailure(query: Subject, title?: string): void {
  const navigation = useAppNavigation();
  const isDue = useIsFocused() && isSubjectGone(query);
  useEffect(() => {
    if (isDue && navigation.isFocused()) navigation.replace('NotFound', { title });
  }, [isDue, navigation, title]);
}
