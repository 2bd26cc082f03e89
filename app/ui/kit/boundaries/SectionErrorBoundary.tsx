import { NavigationContext } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { Component, type ErrorInfo, type ReactNode, useCallback, useContext, useEffect } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { refetchStaleQueries } from '@/services/query/refetchStaleQueries';

interface SectionErrorBoundaryProps {
  /** The data that the children show. When it changes, they are rendered again. */
  data?: unknown;
  /**
   * Rendered instead of the children after an error, for example a `LoadFailure` with these props. By default
   * nothing.
   */
  renderFailure?: (trouble: { failure: unknown; onRetry: () => void }) => ReactNode;
  children: ReactNode;
}

interface SectionErrorBoundaryState {
  failure?: unknown;
}

const loggedFailures = new Set<string>();

/** Logs each error once: rows are mounted again and again while a list scrolls, and may fail each time. */
function logOnce(failure: unknown, info: ErrorInfo) {
  const place = info.componentStack?.trim().split('\n').slice(0, 3).join();
  const key = `${(failure as Error | null)?.message} ${place}`;
  if (loggedFailures.has(key)) return;
  loggedFailures.add(key);
  aLogger.error(failure, 'A part of a screen failed to render', info);
}

/** Functions that render the failed parts again. */
const retries = new Set<() => void>();

/** Call it when the user refreshes: a failed part may use a query that no other component reads. */
export const retryFailedSections = () => retries.forEach((retry) => retry());

/**
 * An error boundary for a part of a screen, so that one malformed field of a response costs a card and not the app.
 * The children are rendered again when their data has changed, when the screen is focused again, and with a pull to
 * refresh.
 */
export class SectionErrorBoundary extends Component<SectionErrorBoundaryProps, SectionErrorBoundaryState> {
  override state: SectionErrorBoundaryState = {};

  static getDerivedStateFromError(failure: unknown): SectionErrorBoundaryState {
    return { failure: failure ?? new Error('Thrown without a reason') };
  }

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    logOnce(failure, info);
  }

  override componentDidUpdate(
    before: SectionErrorBoundaryProps,
    { failure }: SectionErrorBoundaryState,
  ): void {
    if (failure && before.data !== this.props.data) this.renderAgain();
  }

  private readonly renderAgain = () => this.setState({ failure: undefined });

  override render() {
    const { children, renderFailure } = this.props;
    const { failure } = this.state;
    if (!failure) return children;
    return <Failed failure={failure} renderFailure={renderFailure} renderAgain={this.renderAgain} />;
  }
}

interface FailedProps
  extends Required<SectionErrorBoundaryState>, Pick<SectionErrorBoundaryProps, 'renderFailure'> {
  renderAgain: () => void;
}

function Failed({ failure, renderFailure, renderAgain }: FailedProps) {
  const client = useQueryClient();
  const screen = useContext(NavigationContext);

  const retry = useCallback(() => {
    refetchStaleQueries(client);
    renderAgain();
  }, [client, renderAgain]);
  useEffect(() => {
    retries.add(retry);
    return () => void retries.delete(retry);
  }, [retry]);
  useEffect(() => screen?.addListener('focus', retry), [retry, screen]);

  return renderFailure?.({ failure, onRetry: retry });
}
