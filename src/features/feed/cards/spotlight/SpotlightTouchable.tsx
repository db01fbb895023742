import type { ComponentRef, ReactElement } from "react";
import type Animated from "react-native-reanimated";
import type { AnimatedRef } from "react-native-reanimated";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";

export interface SpotlightAction {
  icon: IconName;
  /** Differs among the actions of one card. */
  text: string;
  color?: ColorToken;
  onPress: () => void;
}

export interface SpotlightTouchableProps extends TouchableProps {
  /** Of what the card shows. */
  id: string;
  /** Selects where the lifted card goes. */
  componentType: "PRODUCT" | "MERCHANT";
  /** The card to lift, when it isn't the first child. */
  spotlightOverride?: {
    component: ReactElement;
    animatedRef: AnimatedRef<ComponentRef<typeof Animated.View>>;
  };
  /** Nothing is lifted without it. */
  triggerSpotlight?: boolean;
  actions?: readonly SpotlightAction[];
  /** Called by a press on the lifted card. */
  onCardPress?: () => void;
  /** Offers the actions in a sheet, without lifting the card. */
  useSheet?: boolean;
}

/** Around a card: a long press lifts it and shows what can be done with it. */
// TODO(spotlight): only passes the presses on.
export function SpotlightTouchable({
  id: _id,
  componentType: _componentType,
  spotlightOverride: _spotlightOverride,
  triggerSpotlight: _triggerSpotlight,
  actions: _actions,
  onCardPress: _onCardPress,
  useSheet: _useSheet,
  ...props
}: SpotlightTouchableProps) {
  return <Touchable {...props} accessibilityRole="imagebutton" />;
}
