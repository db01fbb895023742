import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { sharedSlot, useSharedState } from "@/core/state/sharedState";
import { useCreateBuyerToken } from "./useCreateBuyerToken";

const shortBuyerToken = sharedSlot("shortBuyerToken", undefined);

/** The token of a link that came before the end of the onboarding, once. */
export function takeBuyerTokenFromLink() {
  const token = shortBuyerToken.peek();
  shortBuyerToken.value = undefined;
  return token;
}

/** Leaves the token for the tabs, where there is another try and the user sees what becomes of it. */
export function returnBuyerTokenFromLink(token: string) {
  shortBuyerToken.value = token;
}

/** Brings in the order of a link that came during the onboarding, unless one of its steps has done so. */
export function useBuyerTokenFromLink() {
  const { value: token } = useSharedState("shortBuyerToken", undefined);
  const { createBuyerToken } = useCreateBuyerToken();
  const { send } = useActions(() => ({
    take() {
      const taken = takeBuyerTokenFromLink();
      // The user sees what becomes of it.
      if (taken) createBuyerToken(taken, { showProcessInfoToast: true }).catch(bugsnag.warn);
    },
  }));
  useEffect(() => {
    if (token) send.take();
  }, [token, send]);
}
