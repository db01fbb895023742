import { LinkError } from "@apollo/client/errors";
import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { keepForNextStart, takeLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { useActions } from "@/core/state/hooks";
import { sharedSlot } from "@/core/state/sharedState";
import { useCreateBuyerToken } from "./useCreateBuyerToken";

/** Brings in the order of a link that came during the onboarding, unless one of its steps has done so. */
export function useBuyerTokenFromLink() {
  const { createBuyerToken } = useCreateBuyerToken();
  const { send } = useActions(() => ({
    async take() {
      const token = await takeLinkedBuyerToken();
      if (!token) return;
      try {
        // The user sees what becomes of it.
        await createBuyerToken(token, { showProcessInfoToast: true });
      } catch (error) {
        bugsnag.warn(error);
        if (LinkError.is(error)) keepForNextStart(token);
      }
    },
  }));
  // It calls at once too: an earlier run may have left a token.
  useEffect(() => sharedSlot("shortBuyerToken", undefined).subscribe(() => void send.take()), [send]);
}
