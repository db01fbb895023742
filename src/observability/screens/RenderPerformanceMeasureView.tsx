import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { type PropsWithChildren, useContext, useEffect, useRef } from "react";
import { useConst } from "@/core/state/hooks";
import { measure } from "@/platform/performance/timeline";
import { reportInteractiveTime } from "../pages/pagePerformance";
import { forgetNavigation, navigationStart } from "./registerNavigation";
import type { RenderPassName } from "./renderPass";

type Props = PropsWithChildren<{
  /** With the name of the screen as `screen`. */
  additionalAttributes: Record<string, unknown>;
  interactive: boolean;
  renderPassName: RenderPassName;
  variant?: string;
}>;

/** Records a performance measure, named by the render pass, when the user can use what it wraps. */
export function RenderPerformanceMeasureView(props: Props) {
  const { additionalAttributes, interactive, renderPassName, variant, children } = props;
  const navigation = useContext(NavigationContext);
  const routeKey = useContext(NavigationRouteContext)?.key;
  const start = useConst(() => navigationStart(routeKey) ?? performance.now());
  const measuredPass = useRef<RenderPassName>(undefined);

  useEffect(() => {
    if (!interactive || measuredPass.current === renderPassName) return;
    // In the next frame the content is on the screen, and the new page view has begun.
    const frame = requestAnimationFrame(() => {
      measuredPass.current = renderPassName;
      forgetNavigation(routeKey);
      const end = performance.now();
      measure(renderPassName, {
        start,
        end,
        detail: { ...(variant && { variant }), ...additionalAttributes },
      });
      if (!navigation || navigation.isFocused()) reportInteractiveTime(end - start);
    });
    return () => cancelAnimationFrame(frame);
  }, [interactive, renderPassName, variant, additionalAttributes, navigation, routeKey, start]);

  return <>{children}</>;
}
