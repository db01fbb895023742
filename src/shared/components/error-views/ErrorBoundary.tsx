import { Component, type ReactNode } from "react";
import { bugsnag } from "@/core/crash/bugsnag";

interface Props {
  /** Stands in the place of what broke, and can have it drawn anew. Default: nothing. */
  fallback?: (retry: () => void) => ReactNode;
  /** What the report begins with. */
  message?: string;
  children: ReactNode;
}

/**
 * Keeps content that breaks, or whose file doesn't come, to itself: the app around it stays.
 *
 * @noUseSignals
 */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    const { message } = this.props;
    bugsnag.error(message ? withMessage(message, error) : error);
  }

  override render() {
    const { fallback, children } = this.props;
    if (!this.state.hasFailed) return children;
    return fallback?.(() => this.setState({ hasFailed: false })) ?? null;
  }
}

function withMessage(beginning: string, cause: unknown) {
  const { message, stack } = (cause ?? {}) as Partial<Error>;
  const error = new Error(`${beginning}: ${message ?? cause}`, { cause });
  if (stack) error.stack = stack;
  return error;
}
