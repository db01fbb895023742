import { NotificationFeedCategory } from "@app/schema";
import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { OrdersNotificationsDocument, type OrdersNotificationsQuery } from "./ordersNotifications.generated";

export type OrdersNotice = NonNullable<OrdersNotificationsQuery["notificationFeed"]>["nodes"][number];

const none: readonly OrdersNotice[] = [];

/** Milliseconds that the list waits for them. */
const PATIENCE = 1000;

/**
 * What the app has to tell about the user's orders and where they come from. Nobody misses it when it fails. The list
 * below them loads until `areReady`.
 */
export function useOrdersNotices(isListLoading: ReadonlySignal<boolean>) {
  const { data, error, refetch } = useQuerySignal(OrdersNotificationsDocument, {
    variables: { category: NotificationFeedCategory.ORDERS, first: 20 },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const notices = useComputed(() => {
    const nodes = data.value?.notificationFeed?.nodes;
    return nodes?.length ? nodes : none;
  });
  const areReady = useReadyWithin(
    PATIENCE,
    useComputed(() => !!data.value || !!error.value),
  );
  const { hasRoom } = useRoomAbove({
    isThere: useComputed(() => notices.value.some(({ interactedWithAt }) => interactedWithAt === null)),
    isPageShown: useComputed(() => areReady.value && !isListLoading.value),
  });
  return {
    notices: useComputed(() => (hasRoom.value ? notices.value : none)).value,
    areReady: areReady.value,
    refetchNotices: () => refetch(),
  };
}
