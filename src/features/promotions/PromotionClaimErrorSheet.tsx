import { InteractionType } from "@/analytics/vocabulary";
import { ClaimRefusal } from "@/shop/rewards/ClaimRefusal";
import { useReportClaimSheet } from "@/shop/rewards/useReportClaimSheet";

interface Props {
  errorCode: string;
  promotionId: string;
  dismiss: () => void;
}

/** Why a promotion couldn't be claimed. */
export function PromotionClaimErrorSheet({ errorCode, promotionId, dismiss }: Props) {
  const report = useReportClaimSheet({
    shown: InteractionType.PromotionClaimErrorSheetShown,
    claimed: promotionId,
    errorCode,
  });
  return (
    <ClaimRefusal
      errorCode={errorCode}
      onPress={() => report(InteractionType.PromotionClaimErrorSheetTapped)}
      dismiss={dismiss}
    />
  );
}
