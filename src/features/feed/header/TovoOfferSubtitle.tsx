import { t } from "@/core/i18n/translator";
import { formatMoneyV2WithTruncatedRoundNumber, isValidMoneyV2 } from "@/core/money";
import type { HeaderSubtitle } from "@/features/feed/serverTypes";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

type Offer = HeaderSubtitle<"TovoCashOffer" | "FlatAmountCashbackOffer">;

interface Props {
  subtitle: Offer;
  textVariant?: TextVariant;
  offerTextColor?: ColorToken;
}

/** An offer's amount and the least order it holds for, side by side in the row around them. */
export function TovoOfferSubtitle({
  subtitle,
  textVariant = "bodySmall",
  offerTextColor = TOVO_CASH_COLORS.unbadgedText,
}: Props) {
  const { minimumOrderValue } = subtitle;
  const formattedBoostedCash = formatMoneyV2WithTruncatedRoundNumber(offerAmount(subtitle));
  if (!formattedBoostedCash) return null;
  const { text, accessibilityLabel } = offerText(subtitle, formattedBoostedCash);
  return (
    <>
      <Text variant={textVariant} color={offerTextColor} accessibilityLabel={accessibilityLabel}>
        {text}
      </Text>
      {isValidMoneyV2(minimumOrderValue) && (
        <Text variant={textVariant} color="text-tertiary">
          {t("Boosts.Compact.MinimumOrderValueSuffix", {
            formattedMinimumOrderValue: formatMoneyV2WithTruncatedRoundNumber(minimumOrderValue),
          })}
        </Text>
      )}
    </>
  );
}

const offerAmount = (offer: Offer) =>
  offer.__typename === "TovoCashOffer" ? offer.totalCashDestinationAmount : offer.cashbackAmount;

function offerText({ __typename }: Offer, formattedBoostedCash: string) {
  const key = __typename === "TovoCashOffer" ? "GenericAmountOff" : "GenericAmountEarned";
  return {
    text: t(`Boosts.Compact.${key}`, { formattedBoostedCash }),
    accessibilityLabel: t(`Boosts.Compact.${key}A11y`, { formattedBoostedCash }),
  };
}
