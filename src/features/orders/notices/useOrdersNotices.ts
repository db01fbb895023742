import { NotificationFeedCategory } from "@app/schema";
import { useQuery } from "@/network/hooks/useQuery";
import { OrdersNotificationsDocument, type OrdersNotificationsQuery } from "./ordersNotifications.generated";

export type OrdersNotice = NonNullable<OrdersNotificationsQuery["notificationFeed"]>["nodes"][number];

const none: readonly OrdersNotice[] = [];

/** What the app has to tell about the user's orders and where they come from. Nobody misses it when it fails. */
export function useOrdersNotices() {
  const { data, refetch } = useQuery(OrdersNotificationsDocument, {
    variables: { category: NotificationFeedCategory.ORDERS, first: 20 },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  return { notices: data?.notificationFeed?.nodes ?? none, refetchNotices: () => refetch() };
}
