import { Badge, Box, formatMoney, Text } from "@app/minis-legacy-sdk";
import type { Offer } from "../offers";
import { type BundledLine, discountInForce, priceBundle } from "../price";
import { getLocaleText } from "../texts";
import { MAX_TEXT_SCALE } from "./layout";
import { useMixNMatchData } from "./MixNMatchDataProvider";

/** What the bundle costs, and would without its discount. */
export function Price() {
  const { mixNMatchData, mixNMatchOffersConfig, bundle, currencyCode } = useMixNMatchData();
  if (!mixNMatchData || !currencyCode) return null;
  const { hasDiscount, discountLabel, finalPrice, rawTotalPrice } = calculatePrice(
    mixNMatchData.offer,
    bundle,
    currencyCode,
  );
  const label = getLocaleText(mixNMatchOffersConfig.texts, ["mix_and_match", "total_offer_price_label"]);
  return (
    <Box flexDirection="row" alignItems="flex-end" justifyContent="space-between" gap="s">
      <Text {...look}>{label ?? "Total"}</Text>
      {hasDiscount ? (
        <Box alignItems="flex-end" gap="xxs" flexShrink={1}>
          <Badge variant="saleFilled" text={discountLabel} />
          <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" columnGap="xs">
            <Text {...look} color="highlights-discounted">
              {finalPrice}
            </Text>
            <Text {...look} color="foregrounds-subdued" textDecorationLine="line-through">
              {rawTotalPrice}
            </Text>
          </Box>
        </Box>
      ) : (
        <Text {...look}>{finalPrice}</Text>
      )}
    </Box>
  );
}

const look = { fontWeight: "500", maxFontSizeMultiplier: MAX_TEXT_SCALE } as const;

function calculatePrice(offer: Offer, lines: readonly BundledLine[], currencyCode: string) {
  const { total, reduction } = priceBundle(offer, lines);
  const { amount = 0, isPercentage = false } = discountInForce(offer, lines) ?? {};
  return {
    hasDiscount: reduction > 0,
    discountLabel: `${isPercentage ? `${amount}%` : formatMoney(amount, currencyCode)} off`,
    finalPrice: formatMoney((total - reduction) / 100, currencyCode),
    rawTotalPrice: formatMoney(total / 100, currencyCode),
  };
}
