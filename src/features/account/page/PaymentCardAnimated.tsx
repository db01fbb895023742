import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { STANDARD_EASING } from "@/core/theme/motion";
import { PayCard } from "@/features/pay/card-pictures/PayCard";
import { CARD_WIDTH } from "@/features/pay/card-pictures/payCardLook";
import { usePayCardDimensions } from "@/features/pay/card-pictures/usePayCardDimensions";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { type CardTransition, STACK_MARGIN, type StackedCard } from "./paymentCards";

/** How much of a card looks out below the one before it, as a share of its height: its name and last digits. */
const VISIBLE_SHARE = 0.37;
const FLIGHT = { duration: 400, easing: STANDARD_EASING };
/** How far the other cards fall meanwhile. */
const FALL = 120;

interface Props {
  id: string;
  card: StackedCard["paymentCard"];
  /** Its place in the stack, from the front. */
  index: number;
  stackLength: number;
  /** Of the details' header, under which the chosen card comes to lie. */
  headerHeight?: number;
  transition?: CardTransition;
  /** Of the chosen card, while one flies. */
  selectedIndex?: number;
  onPress?: (id: string) => void;
  /** The chosen card has arrived. */
  onAnimationComplete?: () => void;
}

/** A card of the stack. Once one is chosen, that one flies to where its details show it, and the others fall away. */
export function PaymentCardAnimated({
  id,
  card,
  index,
  stackLength,
  headerHeight = 0,
  transition,
  selectedIndex,
  onPress,
  onAnimationComplete,
}: Props) {
  const { top } = useSafeAreaInsets();
  const { width, height, borderRadius } = usePayCardDimensions();
  const isSelected = selectedIndex === index;
  const isFlying = transition !== undefined;
  const strip = VISIBLE_SHARE * height;
  const placeInStack = (transition?.y ?? 0) + Spacing[STACK_MARGIN] + index * strip;
  // The details stand on a screen with a header of its own.
  const flight = top + HEADER_HEIGHT + headerHeight - placeInStack;

  const { send } = useActions(() => ({ arrived: () => onAnimationComplete?.() }));
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!isFlying) return progress.set(0);
    progress.set(
      withTiming(1, FLIGHT, (hasArrived) => {
        if (hasArrived && isSelected) scheduleOnRN(send.arrived);
      }),
    );
  }, [isFlying, isSelected, progress, send]);
  const style = useAnimatedStyle(() => ({
    opacity: isSelected ? 1 : 1 - progress.get(),
    transform: [{ translateY: progress.get() * (isSelected ? flight : FALL) }],
  }));

  return (
    <ReanimatedBox
      zIndex={stackLength - index}
      borderWidth={0.5}
      borderColor="border-image"
      style={[{ marginTop: index && strip - height, borderRadius }, style]}
    >
      <PayCard
        id={id}
        brand={card?.brand}
        lastDigits={card?.lastDigits}
        scale={width / CARD_WIDTH}
        onPress={onPress && (() => onPress(id))}
      />
    </ReanimatedBox>
  );
}
