import { Component, type ErrorInfo, type ReactNode } from 'react';

import { hideSplashScreen } from '@/platform/splashScreen';
import { aLogger } from '@/services/logger/aLogger';

import { ErrorScreen } from './ErrorScreen';

interface ErrorBoundaryState {
  hasError: boolean;
  errorMessage?: string;
}

/** Shows the error screen when anything below fails to render. Only a restart closes it. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false };

  /** The id of the crash report. Not part of the state, because it is set after the error screen was rendered. */
  private eventId?: string;

  static getDerivedStateFromError(failure: unknown): ErrorBoundaryState {
    const { message, name } = (failure ?? {}) as Partial<Error>;
    return { hasError: true, errorMessage: message || name };
  }

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    // When the first screen fails, nothing else hides the splash screen.
    hideSplashScreen();
    this.eventId = aLogger.error(failure, 'Error occurred during the rendering', info);
  }

  override render() {
    const { hasError, errorMessage } = this.state;
    if (!hasError) return this.props.children;
    return <ErrorScreen message={errorMessage} getEventId={() => this.eventId} />;
  }
}
