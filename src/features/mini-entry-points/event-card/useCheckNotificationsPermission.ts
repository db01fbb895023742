import { useCallback } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { checkPermissions, openNotificationSettings } from "@/platform/notifications";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";

/**
 * Gives what asks for the permission to notify, unless the user has decided already. Who has refused it is shown the
 * way to the phone's settings; nothing waits for what they do there.
 */
export function useCheckNotificationsPermission() {
  const { showAlert } = useAlert();
  const requestPermission = useRequestPermissionAndDeviceRegister();
  return useCallback(async () => {
    const permission = await checkPermissions();
    if (permission === "undetermined") {
      await requestPermission();
      return checkPermissions();
    }
    if (permission === "rejected") {
      showAlert({
        title: t("MinisPlatform.EntryPoints.EventCard.RequestPermissionAlert.Title"),
        message: t("MinisPlatform.EntryPoints.EventCard.RequestPermissionAlert.Message"),
        positiveText: t("MinisPlatform.EntryPoints.EventCard.RequestPermissionAlert.PositiveText"),
        onPositive: () => safeFireAndForget(openNotificationSettings),
        negativeText: t("MinisPlatform.EntryPoints.EventCard.RequestPermissionAlert.NegativeText"),
      });
    }
    return permission;
  }, [showAlert, requestPermission]);
}
