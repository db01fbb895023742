import { Children } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { useAnimatedRef } from "react-native-reanimated";
import { playImpact } from "@/platform/haptics";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";
import type { SpotlightAction, SpotlightComponentType } from "./spotlightContext";
import { type SpotlightCard, useSpotlightAction } from "./useSpotlightAction";

export interface SpotlightTouchableProps extends TouchableProps {
  /** Of what the card shows. */
  id: string;
  /** Selects where the lifted card goes. */
  componentType: SpotlightComponentType;
  /** The card to lift, when it isn't the first child. */
  spotlightOverride?: SpotlightCard;
  /** Nothing is lifted without it. */
  triggerSpotlight?: boolean;
  actions?: readonly SpotlightAction[];
  /** Called by a press on the lifted card. */
  onCardPress?: () => void;
  /** Offers the actions in a sheet, without lifting the card. */
  useSheet?: boolean;
}

const NO_ACTIONS: readonly SpotlightAction[] = [];

/** Around a card: a long press lifts it and shows what can be done with it. */
export function SpotlightTouchable({
  id,
  componentType,
  spotlightOverride,
  triggerSpotlight = false,
  actions = NO_ACTIONS,
  onCardPress,
  useSheet,
  onLongPress,
  children,
  ...props
}: SpotlightTouchableProps) {
  const animatedRef = useAnimatedRef();
  const createSpotlight = useSpotlightAction({ id, actions, componentType, onCardPress, useSheet });
  const [card, ...rest] = Children.toArray(children);

  const press = (event: GestureResponderEvent) => {
    playImpact("light");
    if (triggerSpotlight && actions.length > 0) {
      createSpotlight(spotlightOverride ?? { component: card, animatedRef });
    }
    onLongPress?.(event);
  };

  return (
    <Touchable {...props} onLongPress={press} accessibilityRole="imagebutton">
      {spotlightOverride ? (
        children
      ) : (
        <>
          <View ref={animatedRef} collapsable={false}>
            {card}
          </View>
          {rest}
        </>
      )}
    </Touchable>
  );
}
