import { useEventBusConsumer } from "@/core/eventBus";
import { useHandoff } from "@/features/checkout/useHandoff";
import { usePageViews } from "@/navigation/pageViews/usePageViews";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { getHandoffActivityConfig } from "./handoffActivities";

/** Follows the user from page to page. Stands inside the navigation container. */
export function GlobalNavigationListener() {
  usePageViews();
  const { getCurrentRoute } = useTovoNavigation();
  const { startHandoffActivity } = useHandoff();
  useEventBusConsumer({
    eventId: "navigation_state_change",
    observer() {
      const route = getCurrentRoute();
      const activity = route && getHandoffActivityConfig(route.name, route.params);
      if (activity) startHandoffActivity(activity);
    },
  });
  return null;
}
