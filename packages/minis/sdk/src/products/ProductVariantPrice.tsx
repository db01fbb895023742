import type { MiniMoney } from "@app/minis-platform";
import type { ColorToken } from "../theme/colors";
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
}

/**
 * What a variant costs, and what it cost before. Nothing without a price.
 *
 * @noUseSignals
 */
export function ProductVariantPrice({
  variantPrice: { price, compareAtPrice },
  reducedColor = "text-critical",
}: Props) {
  if (!price) return null;
  const before = ensureMoneyIsNonZeroNumberLessThanPrice(compareAtPrice, price);
  return (
    <Text variant="captionBold" numberOfLines={1} ellipsizeMode="tail" marginEnd="space-40">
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
