import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isRefusal } from '@/services/errors/errorMessages';
import { isUnanswered } from '@/services/errors/isUnanswered';
import type { ReadableQuery } from '@/services/query/useQueryState';

type Subject = Pick<ReadableQuery, 'data' | 'error' | 'fetchStatus' | 'isError' | 'isFetchedAfterMount'>;

/** What is on screen is gone only when the service says so; a request without an answer tells nothing. */
export function isSubjectGone({ data, error, fetchStatus, isError, isFetchedAfterMount }: Subject): boolean {
  // The failure of an earlier screen is asked for again first.
  if (!isError || fetchStatus !== 'idle' || !isFetchedAfterMount || isUnanswered(error)) return false;
  return data === undefined || isRefusal(error);
}

/** Puts "NotFound" in the place of a screen whose post or member is gone, once that screen is on top. */
export function useNotFoundOnFailure(query: Subject, title?: string): void {
  const navigation = useAppNavigation();
  const isDue = useIsFocused() && isSubjectGone(query);
  useEffect(() => {
    if (isDue && navigation.isFocused()) navigation.replace('NotFound', { title });
  }, [isDue, navigation, title]);
}
