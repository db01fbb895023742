import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { authStorage } from "@/network/tokens/authStorage";
import { endSession } from "./authentication";
import { lastRegisteredUser } from "./useRegisterUser";
import { userObservers } from "./userObservers";

/**
 * Ends the session on this device and leaves nothing of the user behind but their id, by which the next
 * registration tells whether it is somebody else. Never fails.
 */
export function useUnregisterUser() {
  const client = useApolloClient();
  return useCallback(async () => {
    const userId = await lastRegisteredUser();
    const steps = [
      endSession,
      () => authStorage.clear(),
      () => client.clearStore(),
      () => CachedAsyncStorage.clearCache(),
      () => bugsnag.setUser(undefined),
      ...userObservers.flatMap(({ onLeave, onSignOut }) => [() => onLeave?.(userId), () => onSignOut?.()]),
    ];
    await Promise.all(
      steps.map(async (step) => {
        try {
          await step();
        } catch (error) {
          bugsnag.error(error);
        }
      }),
    );
  }, [client]);
}
