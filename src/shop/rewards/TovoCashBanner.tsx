import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { BannerPrompt } from "@/shared/components/banner/BannerPrompt";
import { Text } from "@/shared/components/text/Text";
import { CashCoin } from "./CashCoin";

interface Props {
  tovoCashEarned: MoneyV2;
}

/** Tells what an order has earned. A press shows where the user's cash comes from. */
export function TovoCashBanner({ tovoCashEarned }: Props) {
  const { reportEvent } = useQuillet();
  const { navigate } = useTovoNavigation();
  const showActivity = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.OrderDetailsTovoCashEarnedBannerTapped,
      pageType: PageType.OrderReceipt,
    });
    navigate("TovoCash.Activity", {});
  };
  return (
    <BannerPrompt
      testID="TOVO_CASH_EARNED_BANNER"
      buttonTestID="TOVO_CASH_EARNED_BANNER_BUTTON"
      variant="primary"
      thumbnail={<CashCoin size={20} />}
      text={
        <Text variant="bodySmall" color="text-brand">
          {t("OrderFirstOrderDetails.TovoCashBanner.Earned", { amount: formatMoneyV2(tovoCashEarned) })}
        </Text>
      }
      onBannerPress={showActivity}
    />
  );
}
