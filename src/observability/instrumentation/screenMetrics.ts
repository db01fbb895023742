import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useLayoutEffect, useRef } from "react";
import { useConst } from "@/core/state/hooks";
import { InSightContext } from "@/platform/visibility/IntersectionObserver";
import { observability } from "./observability";
import { removeScreen, setScreenInteractive, showScreen } from "./shownScreen";

/** Follows which screen the user is on, and how long it is in use. */
export function useEngagementMetric(interactive: boolean) {
  const navigation = useContext(NavigationContext);
  const name = useContext(NavigationRouteContext)?.name ?? "unknown";
  // The cart and the page above it stay mounted and focused, and take turns.
  const isInSight = useContext(InSightContext);
  const screen = useConst(() => ({ name, interactive }));

  useEffect(() => {
    const show = () => {
      if (isInSight.peek() && (!navigation || navigation.isFocused())) showScreen(screen);
    };
    const ends = [isInSight.subscribe(show), navigation?.addListener("focus", show)];
    return () => {
      for (const end of ends) end?.();
      removeScreen(screen);
    };
  }, [navigation, isInSight, screen]);

  useEffect(() => setScreenInteractive(screen, interactive), [screen, interactive]);
}

/** Counts the renders that a screen needs until it is interactive, and the time that they take. */
export function useRendersMetric(screen: string, interactive: boolean) {
  const renders = useRef({ count: 0, millis: 0, isReported: false });
  const startTime = performance.now();

  // Layout effects run once everything below has rendered too.
  useLayoutEffect(() => {
    const total = renders.current;
    if (total.isReported) return;
    total.count += 1;
    total.millis += performance.now() - startTime;
    if (!interactive) return;
    total.isReported = true;
    observability.report("ScreenRenderCount", total.count, { screen });
    observability.report("ScreenRenderTime", total.millis, { screen });
  });
}
