import type { MiniMoney } from "@app/minis-platform";
import type { ColorToken } from "../theme/colors";
import type { SpacingToken } from "../theme/spacing";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { Text } from "../views/Text";
import { FormatMoney } from "./FormatMoney";
import { ensureMoneyIsNonZeroNumberLessThanPrice } from "./money";

export interface VariantPrice {
  price?: MiniMoney | null;
  compareAtPrice?: MiniMoney | null;
}

interface Props {
  variantPrice: VariantPrice;
  /** Of a reduced price. Default "text-critical". */
  reducedColor?: ColorToken;
  /** Room for what lies beside it. Default "space-40". */
  marginEnd?: SpacingToken;
}

/**
 * What a variant costs, and what it cost before. Nothing without a price.
 *
 * @noUseSignals
 */
export function ProductVariantPrice({
  variantPrice: { price, compareAtPrice },
  reducedColor = "text-critical",
  marginEnd = "space-40",
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  if (!price) return null;
  const before = ensureMoneyIsNonZeroNumberLessThanPrice(compareAtPrice, price);
  return (
    <Text
      variant="captionBold"
      // Half a price is worse than a second line.
      numberOfLines={isAccessibleFontScale ? undefined : 1}
      ellipsizeMode="tail"
      marginEnd={marginEnd}
    >
      <FormatMoney
        testID={before ? "compare-at-price" : "price"}
        color={before ? reducedColor : "text"}
        price={price}
      />
      {before && " "}
      {before && (
        <FormatMoney testID="price" color="text-tertiary" textDecorationLine="line-through" price={before} />
      )}
    </Text>
  );
}
