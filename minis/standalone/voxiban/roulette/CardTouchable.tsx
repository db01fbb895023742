import { Touchable, type TouchableProps } from "@app/minis-sdk";
import { createContext, useContext } from "react";

interface Stack {
  /** Brings the next card to the front, or the previous one. */
  move: (step: 1 | -1) => void;
  isAtRest: () => boolean;
}

export const CardStackContext = createContext<Stack>({ move: () => undefined, isAtRest: () => true });

/** For what stands on a card: who lets go of a card presses nothing, though browsers tell of a press. */
export function CardTouchable({ onPress, ...props }: TouchableProps) {
  const { isAtRest } = useContext(CardStackContext);
  return <Touchable {...props} onPress={(event) => isAtRest() && onPress?.(event)} />;
}
