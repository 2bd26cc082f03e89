import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';
import { Sections } from '@/ui/kit/boundaries/Sections';

import { LoadFailure } from './LoadFailure';
import { QueryFailure } from './QueryFailure';

export interface QueryViewProps<Data> {
  query: ReadableQuery<Data>;
  /** Other queries whose data the content needs, or that `query` waits for while it is disabled. */
  needs?: readonly ReadableQuery[];
  loading: ReactNode;
  /** Shown for an empty response and for a disabled query. */
  empty?: ReactNode;
  /** By default true for an empty list. Null is always empty. */
  isEmpty?: (data: NonNullable<Data>) => boolean;
  /** Shows a small error, for a section or a card. By default it fills the available space. */
  isCompact?: boolean;
  failureText?: string;
  failureStyle?: StyleProp<ViewStyle>;
  /** Omit it when the view is a list's `ListEmptyComponent`. */
  children?: (data: NonNullable<Data>) => ReactNode;
}

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** Shows the state of a query: loading, offline, error, empty, or the content. */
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
    <SectionErrorBoundary
      data={data}
      renderFailure={(trouble) => (
        <LoadFailure {...trouble} text={failureText} isCompact={isCompact} style={failureStyle} />
      )}
    >
      <Content render={children} data={data} />
    </SectionErrorBoundary>
  );
}

/** A separate component, so that the boundary above also catches errors thrown by `render`. */
function Content<Data>({ render, data }: { render: (data: Data) => ReactNode; data: Data }) {
  const content = render(data);
  return Array.isArray(content) ? <Sections>{content}</Sections> : content;
}
