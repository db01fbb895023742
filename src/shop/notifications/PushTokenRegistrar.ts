import { useEffect } from "react";
import { useDeviceRegister } from "./useDeviceRegister";

/** Lets the server reach the user on this phone. Another user needs another one. */
export function PushTokenRegistrar() {
  const register = useDeviceRegister();
  useEffect(() => {
    void register({ checkIfAlreadySent: true, skipGetPushTokenBugnagReporting: true });
  }, [register]);
  return null;
}
