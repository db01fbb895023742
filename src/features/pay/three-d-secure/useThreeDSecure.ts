import { useMemo } from "react";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

export const ThreeDSWebViewScreenStatus = {
  /** The user has left the page before its end. */
  CANCEL: "CANCEL",
  /** The page has come to its end. Only the server knows what the bank thinks. */
  COMPLETE: "COMPLETE",
} as const;
export type ThreeDSWebViewScreenStatus = keyof typeof ThreeDSWebViewScreenStatus;

export interface ThreeDSWebViewParams {
  webViewUrl: string;
  /** The text by which the page tells its end, where it has one of its own. */
  expectedMessage?: string;
  /** Called once, when the screen has gone. */
  onClose: (status: ThreeDSWebViewScreenStatus) => void;
}

/** Lets the user answer their bank's question, and tells how they came back. */
export function useThreeDSecure() {
  const { navigate } = useTovoNavigation();
  return useMemo(
    () => ({
      authenticate: (page: Omit<ThreeDSWebViewParams, "onClose">) =>
        new Promise<ThreeDSWebViewScreenStatus>((onClose) => {
          navigate("ThreeDSWebView", { ...page, onClose } satisfies ThreeDSWebViewParams);
        }),
    }),
    [navigate],
  );
}
