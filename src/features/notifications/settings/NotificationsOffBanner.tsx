import { t } from "@/core/i18n/translator";
import { Banner } from "@/shared/components/banner/Banner";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { useTurnOnNotifications } from "@/shop/notifications/useTurnOnNotifications";

/** Says that nothing comes, whatever is on below, and leads to where that changes. */
export function NotificationsOffBanner() {
  const { permission } = useNotificationsPermission();
  const turnOn = useTurnOnNotifications();
  if (!permission || permission === "authorized") return null;
  return (
    <Banner
      variant="secondary"
      title={t("Notifications.Settings.Off.Title")}
      text={t(`Notifications.Settings.Off.${permission === "undetermined" ? "Ask" : "OpenSettings"}`)}
      iconProps={{ name: "bell" }}
      onBannerPress={turnOn}
    />
  );
}
