import { useCallback } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { canAskForPermission, openNotificationSettings } from "@/platform/notifications";
import { useRequestPermissionAndDeviceRegister } from "./useRequestPermissionAndDeviceRegister";

/** Gives what turns notifications on: the system asks the user, or once it won't any more, shows its settings. */
export function useTurnOnNotifications() {
  const requestPermission = useRequestPermissionAndDeviceRegister();
  return useCallback(
    () =>
      safeFireAndForget(async () => {
        if (await canAskForPermission()) await requestPermission();
        else await openNotificationSettings();
      }),
    [requestPermission],
  );
}
