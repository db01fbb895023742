import { type ReactNode, useMemo, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { depositCard } from "./cardVault";
import { emptyCard, PaymentCardContext, type PaymentCardState } from "./paymentCard";

interface Props {
  /** The vault asks for it; it decides what happens without. */
  callerIdentificationSignature?: string | null;
  children: ReactNode;
}

/** Holds the card that is entered below it, for as long as the screen stands. */
export function PaymentCardProvider({ callerIdentificationSignature, children }: Props) {
  const [card, setCard] = useState<PaymentCardState>(emptyCard);
  const { send } = useActions(() => ({
    change: (field: keyof PaymentCardState, text: string) => setCard((last) => ({ ...last, [field]: text })),
    deposit: () => depositCard(card, callerIdentificationSignature),
    forget: () => setCard(emptyCard),
  }));
  const value = useMemo(() => [card, send] as const, [card, send]);
  return <PaymentCardContext value={value}>{children}</PaymentCardContext>;
}
