import { NavigationContext } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { Component, type ErrorInfo, type ReactNode, useCallback, useContext, useEffect } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { renewAnswers } from '@/services/query/renewAnswers';

interface DrawingBoundaryProps {
  /** What the children draw: they get a new chance as soon as it is another. */
  data?: unknown;
  /** What takes the children's place, such as a `LoadFailure` with these; by default nothing does. */
  renderFailure?: (trouble: { failure: unknown; onRetry: () => void }) => ReactNode;
  children: ReactNode;
}

interface DrawingBoundaryState {
  failure?: unknown;
}

const loggedFailures = new Set<string>();

/** Rows come and go while a list scrolls, and each may fail anew: one report tells it all. */
function logOnce(failure: unknown, info: ErrorInfo) {
  const place = info.componentStack?.trim().split('\n').slice(0, 3).join();
  const key = `${(failure as Error | null)?.message} ${place}`;
  if (loggedFailures.has(key)) return;
  loggedFailures.add(key);
  aLogger.error(failure, 'A part of a screen could not be drawn', info);
}

/** Draw again what is missing now. */
const retries = new Set<() => void>();

/** For a user who asks for fresh data: what is missing may have been drawn from an answer that nobody else reads. */
export const retryFailedDrawings = () => retries.forEach((retry) => retry());

/**
 * Keeps a failure of what it holds to itself, so that one odd field of an answer costs a card and not the app. The
 * children are drawn again when their data or an answer in the query cache has changed, when the user comes back to
 * the screen, and with a pull to refresh.
 */
export class DrawingBoundary extends Component<DrawingBoundaryProps, DrawingBoundaryState> {
  override state: DrawingBoundaryState = {};

  static getDerivedStateFromError(failure: unknown): DrawingBoundaryState {
    return { failure: failure ?? new Error('Thrown without a reason') };
  }

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    logOnce(failure, info);
  }

  override componentDidUpdate(before: DrawingBoundaryProps, { failure }: DrawingBoundaryState): void {
    if (failure && before.data !== this.props.data) this.drawAgain();
  }

  private readonly drawAgain = () => this.setState({ failure: undefined });

  override render() {
    const { children, renderFailure } = this.props;
    const { failure } = this.state;
    if (!failure) return children;
    return <Failed failure={failure} renderFailure={renderFailure} drawAgain={this.drawAgain} />;
  }
}

interface FailedProps extends Required<DrawingBoundaryState>, Pick<DrawingBoundaryProps, 'renderFailure'> {
  drawAgain: () => void;
}

function Failed({ failure, renderFailure, drawAgain }: FailedProps) {
  const client = useQueryClient();
  const screen = useContext(NavigationContext);

  const retry = useCallback(() => {
    renewAnswers(client);
    drawAgain();
  }, [client, drawAgain]);
  useEffect(() => {
    retries.add(retry);
    return () => void retries.delete(retry);
  }, [retry]);
  useEffect(() => screen?.addListener('focus', retry), [retry, screen]);

  return renderFailure?.({ failure, onRetry: retry });
}
