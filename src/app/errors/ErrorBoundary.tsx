import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logException } from '@/core/errors/logging';
import { hideSplash } from '@/platform/splash';
import { ErrorFallback } from './ErrorFallback';

type ErrorBoundaryProps = { children: ReactNode };

/** Reports an error of anything it holds, and puts the fallback in place of the whole application. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: Error & { data?: object }, info: ErrorInfo) {
    logException(error, { ...info, ...error.data });
    // The screen that would have hidden it is gone.
    hideSplash();
  }

  render() {
    return this.state.hasError ? <ErrorFallback /> : this.props.children;
  }
}
