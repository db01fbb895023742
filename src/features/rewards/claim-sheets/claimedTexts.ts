import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";

/** What a sheet says of claimed cash where the campaign says nothing. */
export function claimedTexts(amount: MoneyV2 | undefined) {
  const formattedAmount = formatMoneyV2(amount, { minimumFractionDigits: 0 });
  return {
    formattedAmount,
    title: formattedAmount
      ? t("TovoCash.CampaignReward.SuccessSheet.TitleWithAmount", { amount: formattedAmount })
      : t("TovoCash.CampaignReward.SuccessSheet.Title"),
    body: t("TovoCash.CampaignReward.SuccessSheet.Body"),
    cta: t("TovoCash.CampaignReward.SuccessSheet.CTA"),
  };
}
