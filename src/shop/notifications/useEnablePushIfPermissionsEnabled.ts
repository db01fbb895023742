import { useCallback } from "react";
import { checkPermissions } from "@/platform/notifications";
import { useDeviceRegister } from "./useDeviceRegister";

/** Gives what lets the server reach users who have allowed notifications already. */
export function useEnablePushIfPermissionsEnabled() {
  const register = useDeviceRegister();
  return useCallback(async () => {
    if ((await checkPermissions()) === "authorized") await register();
  }, [register]);
}
