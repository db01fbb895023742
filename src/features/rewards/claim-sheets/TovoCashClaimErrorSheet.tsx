import { InteractionType } from "@/analytics/vocabulary";
import { ClaimRefusal } from "@/shop/rewards/ClaimRefusal";
import { useReportClaimSheet } from "@/shop/rewards/useReportClaimSheet";

interface Props {
  errorCode: string;
  tryAgain?: () => Promise<() => void>;
  campaignHandle: string;
  dismiss: () => void;
}

/** Why the cash couldn't be claimed. */
export function TovoCashClaimErrorSheet({ errorCode, tryAgain, campaignHandle, dismiss }: Props) {
  const report = useReportClaimSheet({
    shown: InteractionType.TovoCashClaimErrorSheetV2Shown,
    claimed: campaignHandle,
    errorCode,
  });
  return (
    <ClaimRefusal
      errorCode={errorCode}
      tryAgain={tryAgain}
      onPress={() => report(InteractionType.TovoCashClaimErrorSheetV2CTATapped)}
      dismiss={dismiss}
    />
  );
}
