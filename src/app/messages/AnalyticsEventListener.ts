import { useQuillet } from "@/analytics/useQuillet";
import { useEventBusConsumer } from "@/core/eventBus";

/** Reports what happens in the rooms below analytics, such as a sign-in. */
export function AnalyticsEventListener() {
  const { reportEvent } = useQuillet();
  useEventBusConsumer({ eventId: "analytics_event", observer: reportEvent });
  return null;
}
