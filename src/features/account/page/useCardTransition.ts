import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { CardTransition } from "./paymentCards";

/** Milliseconds. */
const LONGEST_FLIGHT = 600;

/** Opens a card's details once it has flown to where they show it, or has had its time. */
export function useCardTransition() {
  const navigation = useTovoNavigation();
  const [transition, setTransition] = useState<CardTransition>();
  const opened = useRef<CardTransition>(undefined);
  const { send } = useActions(() => ({
    start(next: CardTransition) {
      if (!transition) setTransition(next);
    },
    open() {
      if (!transition || opened.current === transition) return;
      opened.current = transition;
      // The card lies in its place already.
      navigation.navigate("PayPaymentCard", { cardId: transition.id, animation: "none" });
    },
  }));
  // The card can leave the wallet on its way, and then never arrives.
  useEffect(() => {
    if (!transition) return;
    const timer = setTimeout(send.open, LONGEST_FLIGHT);
    return () => clearTimeout(timer);
  }, [transition, send]);
  // Or the user would come back to an empty page.
  useFocusEffect(useCallback(() => () => setTransition(undefined), []));
  return { transition, startTransition: send.start, openCard: send.open };
}
