import { Component, type ReactNode } from "react";
import { bugsnag } from "@/core/crash/bugsnag";

/**
 * For tools that lie over the app: one that breaks, or whose file doesn't come, is gone, and the app stays.
 *
 * @noUseSignals
 */
export class ToolBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    bugsnag.error(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
