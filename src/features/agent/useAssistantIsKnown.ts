import { useEffect } from "react";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** For the assistant's screens: the button that leads here needs no dot any more. */
export function useAssistantIsKnown() {
  const [isKnown, setKnown] = usePersistedState("shoppingAssistantPopoverDismissed", { defaultValue: false });
  useEffect(() => {
    if (isKnown === false) setKnown(true);
  }, [isKnown, setKnown]);
}
