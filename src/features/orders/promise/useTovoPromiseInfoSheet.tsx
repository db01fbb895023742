import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { type ClaimedOrder, EligibleSheet } from "./EligibleSheet";
import { PromiseInformation } from "./PromiseInformation";
import type { OrderPromiseFragment } from "./promise.generated";

interface Information {
  brandedPromise?: OrderPromiseFragment;
  /** Default: the promise's own. */
  logoSrc?: string | null;
}

/** Gives what opens the sheets on a delivery promise: what it means, and the claim of a late order. */
export function useTovoPromiseInfoSheet() {
  const showSheet = useSheet();
  return useActions(() => ({
    showTovoPromiseInfoSheet({ brandedPromise, logoSrc = brandedPromise?.logoUrl }: Information) {
      const isRedeemed = brandedPromise?.status === "REDEEMED";
      showSheet(
        (dismiss) => (
          <PromiseInformation brandedPromise={brandedPromise} logoSrc={logoSrc} onDismiss={dismiss} />
        ),
        { header: { title: t(isRedeemed ? "Promise.TovoPromise" : "Promise.DeliveryGuarantee") } },
      );
    },
    showClaimSheet(claimed: ClaimedOrder) {
      showSheet((dismiss) => <EligibleSheet {...claimed} onDismiss={dismiss} />, {
        header: { title: t("Promise.TovoPromise") },
      });
    },
  })).send;
}
