import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';
import { Sections } from '@/ui/kit/boundaries/Sections';

import { LoadFailure } from './LoadFailure';
import { QueryFailure } from './QueryFailure';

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
  const state = useQueryState(...needs, query);
  const { data } = query;

  if (state.status === 'loading') return loading;
  if (state.status !== 'ready') {
    const text = state.status === 'failed' ? failureText : undefined;
    return <QueryFailure state={state} text={text} isCompact={isCompact} style={failureStyle} />;
  }
  if (data === undefined || data === null) return empty;
  if (!children || (empty !== undefined && isEmpty(data))) return empty;
  return (
    <DrawingBoundary
      data={data}
      renderFailure={(trouble) => (
        <LoadFailure {...trouble} text={failureText} isCompact={isCompact} style={failureStyle} />
      )}
    >
      <Content draw={children} data={data} />
    </DrawingBoundary>
  );
}

/** A component of its own, so that the boundary above also catches what `draw` itself throws. */
function Content<Data>({ draw, data }: { draw: (data: Data) => ReactNode; data: Data }) {
  const content = draw(data);
  return Array.isArray(content) ? <Sections>{content}</Sections> : content;
}
