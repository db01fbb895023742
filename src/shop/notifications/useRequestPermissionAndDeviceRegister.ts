import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { useAuthentication } from "@/network/session/authentication";
import { getPushToken, requestPermission } from "@/platform/notifications";
import { registerDevice } from "./deviceRegistration";

/** Gives what asks for the permission to notify, and tells the server where. False when that fails. */
export function useRequestPermissionAndDeviceRegister() {
  const client = useApolloClient();
  const { userId } = useAuthentication();
  return useCallback(async () => {
    const permissionGranted = (await requestPermission()) === "authorized";
    try {
      const token = await getPushToken();
      if (!token) return false;
      await registerDevice(client, { token, permissionGranted, userId: userId.peek() });
      return true;
    } catch (error) {
      bugsnag.warn(error);
      return false;
    } finally {
      // The user has answered the system, whatever the server says.
      produceEventBusEvent("push_notification_state_updated");
    }
  }, [client, userId]);
}
