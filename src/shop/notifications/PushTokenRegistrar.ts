import { useCallback, useEffect } from "react";
import { useOnAppActivate } from "@/platform/appState";
import { useDeviceRegister } from "./useDeviceRegister";

/** Lets the server reach the user on this phone. Another user needs another one. */
export function PushTokenRegistrar() {
  const register = useDeviceRegister();
  const registerOnce = useCallback(
    () => void register({ checkIfAlreadySent: true, skipGetPushTokenBugnagReporting: true }),
    [register],
  );
  useEffect(registerOnce, [registerOnce]);
  // The user may come back from the phone's settings, or have started without a connection.
  useOnAppActivate(registerOnce);
  return null;
}
