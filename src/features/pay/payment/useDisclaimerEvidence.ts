import { useMemo, useRef } from "react";
import type { HostInstance } from "react-native";
import { captureView } from "@/platform/viewCapture";

/** Keeps a picture of what the user agreed to, as they saw it. */
export function useDisclaimerEvidence() {
  const disclaimerRef = useRef<HostInstance>(null);
  return useMemo(
    () => ({
      disclaimerRef,
      /** Rejects when there is no picture: without one nothing was agreed to. */
      async getEvidence() {
        const evidence = disclaimerRef.current && (await captureView(disclaimerRef.current, 0.1));
        if (!evidence) throw new Error("The disclaimer can't be captured");
        return evidence;
      },
    }),
    [],
  );
}
