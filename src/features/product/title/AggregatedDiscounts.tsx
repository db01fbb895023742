import { useEffect } from "react";
import { Platform } from "react-native";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { DiscountBadge } from "@/features/store/offers/DiscountBadge";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { AggregatedDiscountDetails } from "./AggregatedDiscountBottomSheet";
import { useAggregatedDiscountSheet } from "./useAggregatedDiscountSheet";

interface Props extends Omit<AggregatedDiscountDetails, "subtitle"> {
  /** Of the badge. */
  text: string;
  bottomSheetTitle: string;
  bottomSheetDescription?: string | null;
  discountId?: string;
  /** It comes from below, to a price that stands there already. */
  animateDiscountPrice?: boolean;
  /** In points: the price leaves it the rest of the line. */
  priceWidth?: number;
}

/** Characters in a line without a price. */
const LINE = Platform.select({ ios: 59, default: 56 });
const WITHOUT_PRICE = 40;
const SHORTEST = 14;
const POINTS_A_CHARACTER = 5;

const lengthBeside = (priceWidth: number | undefined) =>
  priceWidth === undefined
    ? WITHOUT_PRICE
    : Math.max(SHORTEST, LINE - Math.floor(priceWidth / POINTS_A_CHARACTER));

/** What a discount code saves, beside the price. A press tells the code. */
export function AggregatedDiscounts({
  text,
  bottomSheetTitle,
  bottomSheetDescription,
  discountId,
  animateDiscountPrice = false,
  priceWidth,
  ...details
}: Props) {
  const rise = useRise(animateDiscountPrice);
  const showDiscount = useAggregatedDiscountSheet();
  const open = () =>
    showDiscount({ ...details, discountId, title: bottomSheetTitle, subtitle: bottomSheetDescription });
  return (
    <ReanimatedBox flexWrap="wrap" flexShrink={1} style={rise}>
      <Touchable
        testID="touchable"
        accessibilityRole="button"
        onPress={open}
        style={{ flexDirection: "row", flexShrink: 1, overflow: "hidden" }}
      >
        <DiscountBadge text={text} chevron badgeTheme="light" maxLength={lengthBeside(priceWidth)} />
      </Touchable>
    </ReanimatedBox>
  );
}

/** From where the badge rises. It is seen all the way. */
const RISE = 25;
const RISING = { damping: 18, mass: 0.3 };

function useRise(isRising: boolean) {
  const below = useSharedValue(isRising ? RISE : 0);
  useEffect(() => below.set(withSpring(0, RISING)), [below]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: below.get() }] }));
}
