import { signal } from "@preact/signals-react";
import { useActions } from "@/core/state/hooks";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";

export interface DropConsent {
  /** Whether the store may write to the buyer; absent when it doesn't ask. */
  consent: boolean | undefined;
  onChangeConsent: (consent: boolean) => void;
}

interface Choice {
  consent: boolean;
  /** What the drop had proposed. Another proposal asks anew. */
  proposed: boolean | undefined;
}

/** By the drop's id. Signing in makes the whole page anew, and the buyer's choice must outlive that. */
const choices = signal<Readonly<Record<string, Choice | undefined>>>({});

/** They belong to the user who leaves. */
export function forgetDropConsents() {
  choices.value = {};
}

/** What the buyer says to the store's mails: what the drop proposes, until they choose. */
export function useDropConsent(productDrop: ProductDropFragment): DropConsent {
  const registration = getRegistrationChallenge(productDrop);
  const proposed = registration?.state === "notStarted" ? registration.defaultConsentState : undefined;
  const choice = choices.value[productDrop.id];
  // Who has registered is asked no more, and may have to try again with the same answer.
  const isValid = choice && (proposed === undefined || proposed === choice.proposed);
  const { send } = useActions(() => ({
    onChangeConsent(consent: boolean) {
      choices.value = { ...choices.peek(), [productDrop.id]: { consent, proposed } };
    },
  }));
  return { consent: isValid ? choice.consent : proposed, onChangeConsent: send.onChangeConsent };
}
