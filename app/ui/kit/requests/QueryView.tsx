import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';

import { LoadFailure } from './LoadFailure';

export interface QueryViewProps<Data> {
  query: ReadableQuery<Data>;
  /** Further queries that the content cannot do without, or that `query` is switched off for until they answer. */
  needs?: readonly ReadableQuery[];
  loading: ReactNode;
  /** For an answer without anything in it, and for a query that is switched off. */
  empty?: ReactNode;
  /** By default an empty list is; null always is. */
  isEmpty?: (data: NonNullable<Data>) => boolean;
  /** A small failure, for a section or a card; by default it fills the room that it has. */
  isCompact?: boolean;
  failureText?: string;
  failureStyle?: StyleProp<ViewStyle>;
  /** Left out where the view serves as a list's `ListEmptyComponent`. */
  children?: (data: NonNullable<Data>) => ReactNode;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** What a screen shows of a query: that it loads, has no network, has failed, is empty, or its content. */
export function QueryView<Data>({
  query,
  needs = [],
  loading,
  empty,
  isEmpty = isEmptyList,
  isCompact,
  failureText,
  failureStyle,
  children,
}: QueryViewProps<Data>): ReactNode {
  const { status, failure, retry } = useQueryState(...needs, query);
  const { data } = query;

  if (status === 'loading') return loading;
  // The cache asks by itself as soon as the network is back.
  if (status === 'offline') return <LoadFailure isCompact={isCompact} style={failureStyle} />;
  if (status === 'failed') {
    return (
      <LoadFailure
        failure={failure}
        text={failureText}
        isCompact={isCompact}
        style={failureStyle}
        onRetry={retry}
      />
    );
  }
  if (data === undefined || data === null) return empty;
  if (!children || (empty !== undefined && isEmpty(data))) return empty;
  return children(data);
}
