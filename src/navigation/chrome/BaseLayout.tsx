import type { ReadonlySignal } from "@preact/signals-react";
import type { ReactNode } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import {
  PerformanceMeasureView,
  PerformanceMeasureViewSignal,
} from "@/observability/screens/PerformanceMeasureView";
import type { PerformanceMeasureProps } from "@/observability/screens/renderPass";
import { Box } from "@/shared/components/box/Box";
import { AfterInteraction } from "./AfterInteraction";

export interface BaseLayoutProps {
  screenName: PageType;
  /** False draws the content at once. */
  renderAfterInteraction?: boolean;
  performanceMeasureProps?: PerformanceMeasureProps;
  /** The same as a signal, for screens that do not render again when it changes. */
  performanceMeasurePropsSignal?: ReadonlySignal<PerformanceMeasureProps>;
  /** Keeps the content off the sides. */
  useGutters?: boolean;
  children?: ReactNode;
}

/** The body of a screen that scrolls by itself, or not at all. */
export function BaseLayout({
  screenName,
  renderAfterInteraction = true,
  performanceMeasureProps,
  performanceMeasurePropsSignal,
  useGutters: hasGutters = false,
  children,
}: BaseLayoutProps) {
  const body = (
    <Box
      testID={screenName}
      flex={1}
      backgroundColor="bg-fill"
      paddingHorizontal={hasGutters ? "screen-margin" : undefined}
    >
      {renderAfterInteraction ? <AfterInteraction>{children}</AfterInteraction> : children}
    </Box>
  );
  return performanceMeasurePropsSignal ? (
    <PerformanceMeasureViewSignal performanceMeasureProps={performanceMeasurePropsSignal}>
      {body}
    </PerformanceMeasureViewSignal>
  ) : (
    <PerformanceMeasureView performanceMeasureProps={performanceMeasureProps}>{body}</PerformanceMeasureView>
  );
}
