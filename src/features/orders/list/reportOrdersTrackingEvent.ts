import type { useQuillet } from "@/analytics/useQuillet";
import type { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";

export type ReportEvent = ReturnType<typeof useQuillet>["reportEvent"];

/** An object goes as its JSON. */
export function reportOrdersTrackingEvent(
  interactionType: OrdersTrackingInteractionType,
  reportEvent: ReportEvent,
  value?: object | string,
) {
  reportEvent({
    type: "orders_tracking",
    interactionType,
    pageType: PageType.OrdersList,
    ...(value && { interactionValue: typeof value === "object" ? JSON.stringify(value) : value }),
  });
}
