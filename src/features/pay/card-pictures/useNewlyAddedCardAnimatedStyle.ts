import { signal } from "@preact/signals-react";
import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";

/** The card that has come to the wallet and wasn't looked at yet. */
const newlyAddedCardId = signal<string>();

export const markCardAsNew = (cardId: string) => {
  newlyAddedCardId.value = cardId;
};

/** Lets a new card drop into its place when it is first seen. */
export function useNewlyAddedCardAnimatedStyle(cardId: string | undefined) {
  const isNew = useConst(() => cardId !== undefined && newlyAddedCardId.peek() === cardId);
  const arrival = useSharedValue(isNew ? 0 : 1);
  useEffect(() => {
    if (!isNew) return;
    newlyAddedCardId.value = undefined;
    arrival.set(withSpring(1, { damping: 14 }));
  }, [isNew, arrival]);
  return useAnimatedStyle(() => ({
    opacity: Math.min(1, arrival.get() * 2),
    transform: [{ translateY: (1 - arrival.get()) * -40 }],
  }));
}
