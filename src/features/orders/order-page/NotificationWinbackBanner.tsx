import { OrderDeliveryStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { Banner } from "@/shared/components/banner/Banner";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { useTurnOnNotifications } from "@/shop/notifications/useTurnOnNotifications";
import { useDismissedNotificationWinback } from "./useDismissedNotificationWinback";

interface Props {
  order: { id: string; deliveryStatus?: OrderDeliveryStatus | null };
}

/** Of these the user still waits to hear something. */
const underway: ReadonlySet<unknown> = new Set([
  OrderDeliveryStatus.attempted_delivery,
  OrderDeliveryStatus.delayed,
  OrderDeliveryStatus.fulfilled,
  OrderDeliveryStatus.fulfilled_partially,
  OrderDeliveryStatus.in_transit,
  OrderDeliveryStatus.out_for_delivery,
  OrderDeliveryStatus.pending,
]);

/** Offers news of an order that is on its way to those who get none. */
export function NotificationWinbackBanner({ order: { id, deliveryStatus } }: Props) {
  const { permission } = useNotificationsPermission();
  const { isKnown, isDismissed, dismissForKey } = useDismissedNotificationWinback();
  const turnOn = useTurnOnNotifications();
  const isOff = permission === "undetermined" || permission === "rejected";
  if (!isOff || !underway.has(deliveryStatus) || !isKnown || isDismissed(id)) return null;
  return (
    <Banner
      testID="notification-winback"
      variant="secondary"
      title={t("OrderManagement.NotificationWinback.Title")}
      text={t("OrderManagement.NotificationWinback.Text")}
      iconProps={{ name: "bell" }}
      hideChevron
      onBannerPress={turnOn}
      onClose={() => dismissForKey(id)}
      marginHorizontal="screen-margin"
      marginTop="space-16"
    />
  );
}
