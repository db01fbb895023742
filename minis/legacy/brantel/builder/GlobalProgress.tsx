import { Box, formatMoney, Text } from "@app/minis-legacy-sdk";
import type { Offer } from "../offers";
import { countItems, countMissing } from "../price";
import { getLocaleText, type LocalisedTexts, replaceCustomText } from "../texts";
import { MAX_TEXT_SCALE } from "./layout";
import { type SelectedVariant, useMixNMatchData } from "./MixNMatchDataProvider";
import { Steps } from "./Steps";

/** What the whole bundle still needs for its next discount. */
export function GlobalProgress() {
  const { mixNMatchData, bundle, currencyCode } = useMixNMatchData();
  const progress = mixNMatchData && progressOf(mixNMatchData, bundle, currencyCode);
  if (!progress) return null;
  const { line, ...steps } = progress;
  return (
    <Box gap="xs">
      <Text variant="subtitleSmall" maxFontSizeMultiplier={MAX_TEXT_SCALE}>
        {line}
      </Text>
      <Steps {...steps} />
    </Box>
  );
}

function progressOf(
  { offer, texts }: { offer: Offer; texts?: LocalisedTexts },
  bundle: readonly SelectedVariant[],
  currencyCode?: string,
) {
  const { type, amount = 0, tiers = [] } = offer.discount;
  const amountText = (value: number, kind: string) =>
    kind === "percentage" ? `${value}%` : formatMoney(value, currencyCode);
  const more = (count: number) => `Add ${count} more ${count === 1 ? "item" : "items"}`;

  const count = countItems(bundle);
  const nextTier = type === "tiered" && tiers.find(({ min_qty }) => min_qty > count);
  if (nextTier) {
    const missing = nextTier.min_qty - count;
    const reduction = amountText(nextTier.discount_amount, nextTier.discount_type);
    const template = getLocaleText(texts, "tiered_next_discount");
    return {
      line: template
        ? replaceCustomText(template, { items: missing, amount: reduction })
        : `${more(missing)} to get ${reduction} off`,
      currentStep: count,
      totalSteps: tiers.at(-1)?.min_qty ?? 0,
    };
  }

  const missing = countMissing(offer, bundle);
  if (missing === 0) return undefined;
  const required = countMissing(offer, []);
  return {
    // Tiers have no amount in common, and the last is reached.
    line:
      type === "tiered"
        ? `${more(missing)} to complete your bundle`
        : `${more(missing)} to get ${amountText(amount, type)} off`,
    currentStep: required - missing,
    totalSteps: required,
  };
}
