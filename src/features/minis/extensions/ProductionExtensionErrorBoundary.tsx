import { Component, type ReactNode } from "react";
import { bugsnag } from "@/core/crash/bugsnag";

interface Props {
  children: ReactNode;
}

/**
 * Keeps a block that breaks to itself: its place in the page is empty from then on.
 *
 * @noUseSignals
 */
export class ProductionExtensionErrorBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(caught: unknown) {
    const { message, stack } = (caught ?? {}) as Partial<Error>;
    const error = new Error(`Uncaught mini-app extension error: ${message ?? caught}`, { cause: caught });
    if (stack) error.stack = stack;
    bugsnag.error(error);
  }

  override render() {
    return this.state.hasError ? null : this.props.children;
  }
}
