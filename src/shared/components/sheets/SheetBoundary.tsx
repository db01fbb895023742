import { Component, type ReactNode } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

const ROOM_FOR_ERROR = 320;

/**
 * Keeps content that breaks, or whose file doesn't come, to its sheet: the app beneath it stays, and the user can try
 * again.
 *
 * @noUseSignals
 */
export class SheetBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    bugsnag.error(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Box height={ROOM_FOR_ERROR}>
        <QueryErrorView refetch={() => this.setState({ hasFailed: false })} />
      </Box>
    );
  }
}
