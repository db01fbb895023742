import { NetworkStatus } from "@apollo/client";
import { DeliveryState } from "@app/schema";
import { computed } from "@preact/signals-react";
import { useMemo } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { FeedSectionDocument } from "@/features/feed/graphql/feeds.generated";
import { isDeliveryCard, isFeedOrderDeliveryCard, isOrderCard } from "@/features/feed/nodes/contentNodeTypes";
import { ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES } from "@/features/feed/prefetch";
import type { ServerContentNode, ServerSection } from "@/features/feed/serverTypes";
import { isShelfSection } from "@/features/feed/vocabulary/sections";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { reloadAllTimelines } from "@/platform/widgets";

/** What changes the deliveries that a user waits for. */
export const ORDER_TRACKING_EVENT_IDS = [
  "account_removed",
  "order_unarchived",
  "tracker_unarchived",
  "order_notification_received",
  "installments_order_notification_received",
  "tracker_notification_received",
  "searching_orders_notification_received",
  "deep_link_to_tracker_details",
  "deep_link_to_delivery",
  "deep_link_to_order_management",
  "account_automated",
  "account_reconnected",
  "email_verified",
  "order_confirmed",
  "tracker_created",
  "tracker_added",
  "loading_order_loaded",
  "order_marked_as_delivered_undo",
  "tracker_marked_as_delivered_undo",
  "order_archived",
  "order_deleted",
  "tracker_archived",
  "tracker_deleted",
  "order_marked_as_delivered",
  "tracker_marked_as_delivered",
] as const satisfies readonly EventId[];

/** The server needs a moment to take in an order that the app has just told it of. */
const MAX_REQUESTS_FOR_NEW_ORDER = 4;

/**
 * The deliveries above the home feed. The app asks for them when it starts; here only news does.
 * `variant` names the requests where they are measured.
 */
export function useOrderTrackingSection(variant: string) {
  const query = useQuerySignal(FeedSectionDocument, {
    variables: ORDER_TRACKING_DELIVERIES_QUERY_VARIABLES,
    fetchPolicy: "cache-only",
    useDefaultErrorHandling: false,
    notifyOnNetworkStatusChange: true,
    context: { performance: { variant } },
  });

  const state = useMemo(() => {
    const { data, interactive, networkStatus } = query;
    const refetching = computed(() => networkStatus.value === NetworkStatus.refetch);
    return {
      interactive,
      networkStatus,
      refetching,
      loading: computed(
        () => query.loading.value && !refetching.value && networkStatus.value !== NetworkStatus.fetchMore,
      ),
      /** The server has answered, if only in an earlier run. */
      isKnown: computed(() => data.value !== undefined),
      section: computed(() => withoutArchived(data.value?.feedSection?.[0] as ServerSection | undefined)),
      async refetch() {
        const result = await query.refetch();
        reloadAllTimelines();
        return result;
      },
    };
  }, [query]);

  async function refetchUntilShown(orderId: string) {
    for (let request = 1; request <= MAX_REQUESTS_FOR_NEW_ORDER; request += 1) {
      const { data } = await state.refetch();
      const section = data?.feedSection?.[0] as ServerSection | undefined;
      if (!section || !isShelfSection(section)) return;
      if (section.items?.nodes?.some((item) => isOrderInSection({ item, orderId }))) return;
    }
  }

  // After a failure the deliveries known before stay, and the next news asks again.
  useEventBusConsumer({
    eventIds: ORDER_TRACKING_EVENT_IDS,
    observer: () => void state.refetch().catch(() => undefined),
  });
  useEventBusConsumer({
    eventId: "buyer_token_processed",
    observer: ({ orderId }) => void refetchUntilShown(orderId).catch(() => undefined),
  });
  return state;
}

/** Other screens archive packages too. The cache knows it before the server sends the section anew. */
function withoutArchived(section: ServerSection | undefined) {
  if (!section || !isShelfSection(section)) return section;
  const nodes = section.items?.nodes ?? [];
  const left = nodes.filter((item) => !isArchived(item));
  if (left.length === nodes.length) return section;
  return left.length ? { ...section, items: { ...section.items, nodes: left } } : undefined;
}

const isArchived = (item: ServerContentNode) =>
  isFeedOrderDeliveryCard(item) &&
  isDeliveryCard(item.trackedItem) &&
  item.trackedItem.state === DeliveryState.ARCHIVED;

export const isOrderInSection = ({ item, orderId }: { item: ServerContentNode; orderId: string }) =>
  isFeedOrderDeliveryCard(item) && isOrderCard(item.trackedItem) && item.trackedItem.id === orderId;
