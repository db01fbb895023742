import { useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { useResetFeatureFlags } from "@/network/flags/loadFlags";

const KEY = "pauseAppOnLaunch";

interface PausedUser {
  userId: string;
  newUser?: boolean;
}

/** Lets a developer hold the start right after the user is known, to change what the server gives them. */
export function usePauseOnLaunch() {
  const [paused, setPaused] = useState<PausedUser>();
  const goOn = useRef<() => void>(undefined);
  const resetFeatureFlags = useResetFeatureFlags();

  const { send } = useActions(() => ({
    /** Ends at once, or when the developer goes on. */
    async checkForPause(user: PausedUser) {
      // A value that cannot be read is no reason to keep the user waiting.
      if (!(await KeychainStorage.get(KEY).catch(bugsnag.warn))) return;
      await new Promise<void>((resolve) => {
        goOn.current = resolve;
        setPaused(user);
      });
    },
    async onContinueAfterPause(pauseNextTimeToo = false) {
      if (!pauseNextTimeToo) await KeychainStorage.remove(KEY);
      await resetFeatureFlags();
      setPaused(undefined);
      goOn.current?.();
    },
  }));

  return {
    pauseOnLaunch: paused !== undefined,
    pausedUserId: paused?.userId,
    pausedUserIsNew: paused?.newUser ?? false,
    ...send,
  };
}
