import { Component, type ErrorInfo, type ReactNode } from 'react';

import { hideSplashScreen } from '@/platform/splashScreen';
import { aLogger } from '@/services/logger/aLogger';

import { ErrorScreen } from './ErrorScreen';

interface ErrorBoundaryState {
  hasError: boolean;
  errorMessage?: string;
}

/** Shows the error screen for good when anything below fails while it is drawn; only a restart leads out. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false };

  /** Of the crash report. Filed once the error screen stands, hence no part of the state. */
  private eventId?: string;

  static getDerivedStateFromError(failure: unknown): ErrorBoundaryState {
    const { message, name } = (failure ?? {}) as Partial<Error>;
    return { hasError: true, errorMessage: message || name };
  }

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    // A failure of the very first screen leaves nobody else to do it.
    hideSplashScreen();
    this.eventId = aLogger.error(failure, 'Error occurred during the rendering', info);
  }

  override render() {
    const { hasError, errorMessage } = this.state;
    if (!hasError) return this.props.children;
    return <ErrorScreen message={errorMessage} getEventId={() => this.eventId} />;
  }
}
