import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useIdentityData } from "@/network/session/useIdentityData";

interface UserPromptState {
  /** "drawer" until the user has dismissed it. */
  promptType: string;
  /** Or when it was dismissed; ISO text. */
  firstSeenAt?: string;
}

const nobody: Record<string, UserPromptState> = {};

/** What became of the invitation to add a passkey, for each user of this phone. */
export function usePasskeyRegistrationPromptState({ disabled = false } = {}) {
  const [states, setStates] = usePersistedState("passkeysRegistrationPromptHomeScreen", {
    defaultValue: nobody,
  });
  const { currentUser } = useIdentityData({ skip: disabled });
  const userId = disabled ? undefined : currentUser?.id;
  const userPromptState = userId ? states?.[userId] : undefined;

  const { send: actions } = useActions(() => {
    const change = (state: UserPromptState) => {
      if (userId) setStates((all) => ({ ...all, [userId]: state }));
    };
    return {
      trackImpression() {
        if (userPromptState && !userPromptState.firstSeenAt) {
          change({ ...userPromptState, firstSeenAt: new Date().toISOString() });
        }
      },
      setPromptType(promptType: string) {
        if (userPromptState?.promptType === promptType) return;
        change(
          promptType === "dismissed" ? { promptType, firstSeenAt: new Date().toISOString() } : { promptType },
        );
      },
    };
  });

  const isNew = !!userId && !!states && !states[userId];
  useEffect(() => {
    if (isNew) actions.setPromptType("drawer");
  }, [isNew, actions]);

  return { actions, userPromptState };
}
