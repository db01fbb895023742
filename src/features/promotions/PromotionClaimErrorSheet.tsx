import { InteractionType } from "@/analytics/vocabulary";
import { ClaimRefusal } from "@/shop/rewards/ClaimRefusal";
import { needsSignIn } from "@/shop/rewards/claimErrors";
import { useReportClaimSheet } from "@/shop/rewards/useReportClaimSheet";

interface Props {
  errorCode: string;
  promotionId: string;
  /** For who has signed in. It tells itself how it went. */
  claimAgain: () => void;
  dismiss: () => void;
}

/** Why a promotion couldn't be claimed. */
export function PromotionClaimErrorSheet({ errorCode, promotionId, claimAgain, dismiss }: Props) {
  const report = useReportClaimSheet({
    shown: InteractionType.PromotionClaimErrorSheetShown,
    claimed: promotionId,
    errorCode,
  });
  return (
    <ClaimRefusal
      errorCode={errorCode}
      tryAgain={needsSignIn(errorCode) ? async () => claimAgain : undefined}
      onPress={() => report(InteractionType.PromotionClaimErrorSheetTapped)}
      dismiss={dismiss}
    />
  );
}
