import { useMemo } from "react";
import { useSharedStateSetter } from "@/core/state/sharedState";
import type { SnackBarDescription } from "./snackBarDescription";

/** Shows a card with a picture, two lines and an action at the bottom of the screen; the last one wins. */
export function useSnackBar() {
  const { setValue } = useSharedStateSetter("snackBarDescription", undefined);
  return useMemo(
    () => ({ showSnackBar: (description: SnackBarDescription): void => setValue(description) }),
    [setValue],
  );
}
