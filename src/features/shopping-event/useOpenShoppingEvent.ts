import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useShoppingEvent } from "./useShoppingEvent";

/** For a press on the running event's banner. */
export function useOpenShoppingEvent() {
  const { shoppingEvent } = useShoppingEvent();
  const { reportEvent } = useQuillet();
  const openUrl = useUrlNavigationHandler();
  return () => {
    if (!shoppingEvent) return;
    const { handle, destinationUrl } = shoppingEvent;
    reportEvent({
      type: "entity_interaction",
      entityId: handle,
      entityType: EntityType.ShoppingEventCard,
    });
    if (destinationUrl) safeFireAndForget(() => openUrl({ url: destinationUrl }));
  };
}
