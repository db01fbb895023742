import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { ClaimRefusal } from "@/shop/rewards/ClaimRefusal";

interface Props {
  errorCode: string;
  promotionId: string;
  dismiss: () => void;
}

/** Why a promotion couldn't be claimed. */
export function PromotionClaimErrorSheet({ errorCode, promotionId, dismiss }: Props) {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    report: (interactionType: InteractionType) =>
      reportEvent({
        type: "interaction",
        interactionType,
        interactionValue: promotionId,
        uiComponentDescription: errorCode,
      }),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another promotion or refusal is another sheet.
  useEffect(() => send.report(InteractionType.PromotionClaimErrorSheetShown), [promotionId, errorCode, send]);
  return (
    <ClaimRefusal
      errorCode={errorCode}
      onPress={() => send.report(InteractionType.PromotionClaimErrorSheetTapped)}
      dismiss={dismiss}
    />
  );
}
