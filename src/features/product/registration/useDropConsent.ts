import { useState } from "react";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";

export interface DropConsent {
  /** Whether the store may write to the buyer; absent when it doesn't ask. */
  consent: boolean | undefined;
  onChangeConsent: (consent: boolean) => void;
}

/**
 * What the buyer says to the store's mails. It stays while they sign in and with every news of the drop, and only gives
 * way when the drop proposes something else.
 */
export function useDropConsent(productDrop: ProductDropFragment): DropConsent {
  const registration = getRegistrationChallenge(productDrop);
  const proposed = registration?.state === "notStarted" ? registration.defaultConsentState : undefined;
  const [latestProposal, setLatestProposal] = useState(proposed);
  const [consent, setConsent] = useState(proposed);
  // Who has registered is asked no more, and may have to try again with the same answer.
  if (proposed !== undefined && proposed !== latestProposal) {
    setLatestProposal(proposed);
    setConsent(proposed);
  }
  return { consent, onChangeConsent: setConsent };
}
