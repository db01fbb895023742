import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import type { HeaderSubtitle } from "@/features/feed/serverTypes";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";

interface Props {
  subtitle: HeaderSubtitle<"TovoCashCashbackIncentive">;
  textVariant?: TextVariant;
}

/** The share of an order that comes back as cash rewards. */
export function TovoCashbackIncentiveSubtitle({ subtitle, textVariant = "bodySmall" }: Props) {
  const { ratePercentage } = subtitle;
  if (!isDefined(ratePercentage)) return null;
  return (
    <Text variant={textVariant} color={TOVO_CASH_COLORS.unbadgedText}>
      {t("Feed.TovoCashPromotionFeedHeader.slogan", { percentage: ratePercentage })}
    </Text>
  );
}
