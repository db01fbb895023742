/*
 * Hands a screen's state to the inner view that takes the time, to the engagement and render
 * metrics and to a consistency check, and draws the debug views beside the content. The screen's
 * name comes from the navigation route around it; without a route it is undefined, and the render
 * metric uses "unknown". The signal variant reads its signal while rendering and passes the value
 * on, so both take the same path.
 */
import type { ReadonlySignal } from "@preact/signals-react";
import { NavigationRouteContext } from "@react-navigation/native";
import { type PropsWithChildren, useContext, useEffect, useRef } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useConst } from "@/core/state/hooks";
import { observability } from "../instrumentation/observability";
import { useEngagementMetric, useRendersMetric } from "../instrumentation/screenMetrics";
import { debugViews } from "./debugViews";
import { RenderPerformanceMeasureView } from "./RenderPerformanceMeasureView";
import { defaultPerformanceMeasureProps, type PerformanceMeasureProps } from "./renderPass";

type Props = PropsWithChildren<{ performanceMeasureProps?: PerformanceMeasureProps }>;

/** Wraps a screen and measures how long it takes until the user can use it. */
export function PerformanceMeasureView({
  children,
  performanceMeasureProps = defaultPerformanceMeasureProps,
}: Props) {
  const { interactive = true, renderPassName, variant, tags } = performanceMeasureProps;
  const screen = useContext(NavigationRouteContext)?.name;
  // Made once, because the inner view's effect depends on this object: a new one at each render
  // would cancel the frame that the effect waits for. Tags come last and win over attributes of
  // the same name.
  const attributes = useConst(() => ({ ...observability.getTTIAttributes(screen), ...tags }));
  const { TimeToInteractive, Updates } = debugViews;

  useEngagementMetric(interactive);
  useRendersMetric(screen ?? "unknown", interactive);
  useConsistencyCheck({ screen, renderPassName, interactive });

  return (
    <>
      <RenderPerformanceMeasureView
        additionalAttributes={attributes}
        interactive={interactive}
        renderPassName={renderPassName}
        variant={variant}
      >
        {children}
      </RenderPerformanceMeasureView>
      {TimeToInteractive && <TimeToInteractive />}
      {Updates && <Updates />}
    </>
  );
}

type SignalProps = PropsWithChildren<{ performanceMeasureProps: ReadonlySignal<PerformanceMeasureProps> }>;

/** The same for a screen that tells its state by a signal. */
export const PerformanceMeasureViewSignal = ({ children, performanceMeasureProps }: SignalProps) => (
  <PerformanceMeasureView performanceMeasureProps={performanceMeasureProps.value}>
    {children}
  </PerformanceMeasureView>
);

interface Pass {
  screen?: string;
  renderPassName: string;
  interactive: boolean;
}

/** A render pass is interactive or it is not; a screen that says both would be measured wrongly. */
function useConsistencyCheck(pass: Pass) {
  const previous = useRef(pass);
  // Has no dependency list, so it runs after each render of the view and compares neighbouring
  // renders.
  useEffect(() => {
    const { renderPassName, interactive } = previous.current;
    // Stored before the early return, so that a change is compared with the render just before it
    // and reported once.
    previous.current = pass;
    // From ScreenLoading, false to ScreenInteractive, true is fine, as the name changes along.
    // ScreenInteractive going from true to false is reported.
    if (renderPassName !== pass.renderPassName || interactive === pass.interactive) return;
    const error = new Error("PerformanceMeasureView: interactive changed for the same renderPassName");
    bugsnag.error(error, (report) =>
      report.addMetadata("performance", {
        screen: pass.screen,
        renderPassName,
        oldInteractive: interactive,
        newInteractive: pass.interactive,
      }),
    );
  });
}
