import { useCallback, useEffect, useState } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import { usePayAccountInfo } from "@/shop/pay/usePayAccountInfo";
import { formatPromisedDay } from "./formatPromisedDay";
import { PromiseSheet } from "./PromiseSheet";
import type { OrderPromiseFragment } from "./promise.generated";
import { useBrandedPromiseClaim } from "./useBrandedPromiseClaim";
import { useBrandedPromiseReporter } from "./useBrandedPromiseReporter";
import { useFromTovoPromise } from "./useFromTovoPromise";

export interface ClaimedOrder {
  orderId: string;
  /** The merchant's id. */
  brokerId: string;
  brandedPromise: OrderPromiseFragment;
}

interface Props extends ClaimedOrder {
  onDismiss: () => void;
}

/** Lets the buyer claim what a late order is worth. It is paid out to who has a payment card. */
export function EligibleSheet({ orderId, brokerId, brandedPromise, onDismiss }: Props) {
  const { wallet, lookAgain } = useWallet();
  const { submitClaim, isSubmitting } = useBrandedPromiseClaim();
  const { reportClaimPress, reportClaimSuccess } = useBrandedPromiseReporter();
  const { setOrderId } = useFromTovoPromise();
  const navigation = useTovoNavigation();
  const { showFeedback } = useToast();
  const amountOf = ({ eligibleAmount }: OrderPromiseFragment) =>
    formatMoneyV2(eligibleAmount) || t("Promise.TovoPromiseClaim.Cash");
  const amount = amountOf(brandedPromise);

  const { send } = useActions(() => ({
    async claim() {
      reportClaimPress(brandedPromise, brokerId);
      try {
        const claimed = await submitClaim({
          orderId,
          brandedPromiseHandle: brandedPromise.handle ?? "",
          brandedPromiseId: brandedPromise.id,
        });
        reportClaimSuccess(claimed ?? brandedPromise, brokerId);
        showFeedback(t("Promise.TovoPromiseClaim.Claimed", { amount: amountOf(claimed ?? brandedPromise) }));
        onDismiss();
      } catch {
        // The user has been told, and can try again.
      }
    },
    /** The order's page brings the sheet back. */
    addCard() {
      setOrderId(orderId);
      onDismiss();
      navigation.navigate("PayAddPaymentCard");
    },
  }));

  const step = {
    looking: { ctaText: t("Promise.TovoPromiseClaim.Claim", { amount }), onCTAPress: send.claim },
    hasCard: {
      body: t("Promise.TovoPromiseClaim.Body", { amount }),
      ctaText: t("Promise.TovoPromiseClaim.Claim", { amount }),
      onCTAPress: send.claim,
    },
    hasNone: {
      body: t("Promise.TovoPromiseClaim.NoCardBody", { amount }),
      ctaText: t("Promise.TovoPromiseClaim.AddCard"),
      onCTAPress: send.addCard,
    },
    failed: {
      body: t("Promise.TovoPromiseClaim.WalletFailed"),
      ctaText: t("Promise.TovoPromiseClaim.TryAgain"),
      onCTAPress: lookAgain,
    },
  }[wallet];
  const date = formatPromisedDay(brandedPromise.maximumEstimatedDeliveryTime);
  return (
    <PromiseSheet
      {...step}
      ctaVariant="primary"
      ctaLoading={wallet === "looking" || isSubmitting}
      promiseHeading={date ? t("Promise.InformationSheet.DeliveredAfter", { date }) : undefined}
      logoSrc={brandedPromise.logoUrl}
    />
  );
}

/** Whether there is a card now: the user may have come from adding one. */
function useWallet() {
  const { currentPaySaved } = usePayAccountInfo();
  const [wallet, setWallet] = useState<"looking" | "hasCard" | "hasNone" | "failed">("looking");
  const lookAgain = useCallback(() => {
    setWallet("looking");
    currentPaySaved().then(
      ({ paymentCards }) => setWallet(paymentCards.length ? "hasCard" : "hasNone"),
      () => setWallet("failed"),
    );
  }, [currentPaySaved]);
  useEffect(lookAgain, [lookAgain]);
  return { wallet, lookAgain };
}
