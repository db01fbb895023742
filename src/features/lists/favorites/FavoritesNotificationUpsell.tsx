import { useEffect } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useMultipleProductListsEnabled } from "@/features/lists/useMultipleProductListsEnabled";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";

/** Offers news of what is saved. Guests get none, and who has said no to the system is left in peace. */
export function FavoritesNotificationUpsell() {
  const hasAccount = useMultipleProductListsEnabled();
  const { permission } = useNotificationsPermission();
  return hasAccount && permission === "undetermined" ? <NotificationsBanner /> : null;
}

function NotificationsBanner() {
  const { reportFavoritesNotificationsUpsellViewed } = useFavoritesEventReporting();
  const requestPermission = useRequestPermissionAndDeviceRegister();
  useEffect(() => reportFavoritesNotificationsUpsellViewed(), [reportFavoritesNotificationsUpsellViewed]);
  const text = t("Favorites.NotificationsBanner");
  return (
    <BannerPrompt
      animateIn={false}
      variant="tertiary"
      text={text}
      bannerPressLabel={text}
      onBannerPress={() => safeFireAndForget(requestPermission)}
      marginHorizontal="screen-margin"
      marginBottom="space-16"
    />
  );
}
