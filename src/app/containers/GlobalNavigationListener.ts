import { useEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useHandoff } from "@/navigation/links/useHandoff";
import { shownRoutes } from "@/navigation/pageViews/shownRoutes";
import { usePageViews } from "@/navigation/pageViews/usePageViews";
import { useAppState } from "@/navigation/underCart/appState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { onBrowserBack } from "@/platform/incomingLinks";
import { getHandoffActivityConfig } from "./handoffActivities";

/** Follows the user from page to page. Stands inside the navigation container. */
export function GlobalNavigationListener() {
  usePageViews();
  const { getState, canGoBack, goBack } = useTovoNavigation();
  const { underCartState } = useAppState();
  const { startHandoffActivity } = useHandoff();
  useEventBusConsumer({
    eventId: "navigation_state_change",
    observer() {
      const route = shownRoutes(getState(), underCartState.peek().open).at(-1);
      const activity = route && getHandoffActivityConfig(route.name, route.params);
      if (activity) startHandoffActivity(activity);
    },
  });
  // Comes before the screens, and so is asked after all that lies open on them.
  useEffect(
    () =>
      onBrowserBack(() => {
        const isPageBelow = canGoBack();
        if (isPageBelow) goBack();
        return isPageBelow;
      }),
    [canGoBack, goBack],
  );
  return null;
}
