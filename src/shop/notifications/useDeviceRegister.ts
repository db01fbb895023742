import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { isRequestError } from "@/network/errors";
import { useAuthentication } from "@/network/session/authentication";
import { checkPermissions, getPushToken } from "@/platform/notifications";
import { isRegistered, registerDevice } from "./deviceRegistration";

interface Options {
  /** Sends nothing while the server knows all of it. */
  checkIfAlreadySent?: boolean;
  /** For those who register without being asked: some phones have no push service. */
  skipGetPushTokenBugnagReporting?: boolean;
}

/** Gives what tells the server where the user's phone can be notified, without asking for the permission. Never fails. */
export function useDeviceRegister() {
  const client = useApolloClient();
  const { userId } = useAuthentication();
  return useCallback(
    async ({ checkIfAlreadySent = false, skipGetPushTokenBugnagReporting = false }: Options = {}) => {
      const token = await getPushToken().catch((error) => {
        if (!skipGetPushTokenBugnagReporting) bugsnag.warn(error);
      });
      if (!token) return;
      try {
        const permissionGranted = (await checkPermissions()) === "authorized";
        const registration = { token, permissionGranted, userId: userId.peek() };
        if (checkIfAlreadySent && (await isRegistered(registration))) return;
        await registerDevice(client, registration);
      } catch (error) {
        if (!isRequestError(error)) bugsnag.warn(`Failed to register Push token error: ${error}`);
      }
    },
    [client, userId],
  );
}
