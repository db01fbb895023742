import { useApolloClient } from "@apollo/client/react";
import type { InstallmentsDisclosureEnum } from "@app/schema";
import { useEffect, useMemo, useState } from "react";
import { t } from "@/core/i18n/translator";
import type { PlanIds } from "@/features/pay/plan/useGetInstallmentsDetails";
import { useAlert } from "@/shared/components/alert/useAlert";
import { InstallmentsDisclosureDocument } from "./installmentPayment.generated";

/** Gets what the user agrees to by paying, and asks what to do when it doesn't come. */
export function usePaymentDisclosure() {
  const client = useApolloClient();
  const { showAlert } = useAlert();
  return useMemo(
    () => ({
      /** The document as HTML. Never rejects. */
      async getPaymentDisclosureAgreement(
        type: InstallmentsDisclosureEnum,
        { orderId, payOrderId }: PlanIds,
      ): Promise<{ data?: string; error?: unknown }> {
        try {
          const { data } = await client.query({
            query: InstallmentsDisclosureDocument,
            variables: { type, orderId, payOrderId },
            fetchPolicy: "no-cache",
          });
          const agreement = data?.installmentsDisclosure;
          return agreement ? { data: agreement } : { error: new Error("The server has no such document") };
        } catch (error) {
          return { error };
        }
      },
      showDisclosureAlert: (onRetry: () => void, onCancel: () => void) =>
        showAlert({
          title: t("Pay.DisclosureAlert.Title"),
          message: t("Pay.DisclosureAlert.Content"),
          cancelText: t("Pay.InstallmentsLoadingErrorAlert.Cancel"),
          onCancel,
          positiveText: t("Pay.InstallmentsLoadingErrorAlert.Retry"),
          onPositive: onRetry,
        }),
    }),
    [client, showAlert],
  );
}

/** "Alert" while the user is asked what to do; "ErrorMessage" once they have given up. */
export type PaymentDisclosureStatus = "Fetch" | "Alert" | "Success" | "ErrorMessage";

interface Options extends Pick<PlanIds, "orderId" | "payOrderId"> {
  /** Nothing has to be agreed to. */
  skip: boolean;
  disclosureType: InstallmentsDisclosureEnum;
}

export function useDisclosureStatus({ skip, orderId, payOrderId, disclosureType }: Options) {
  const { getPaymentDisclosureAgreement, showDisclosureAlert } = usePaymentDisclosure();
  const [disclosureStatus, setStatus] = useState<PaymentDisclosureStatus>("Fetch");
  const [disclosureAgreement, setAgreement] = useState<string>();

  const isFetching = !skip && disclosureStatus === "Fetch";
  useEffect(() => {
    if (!isFetching) return;
    let isCurrent = true;
    void getPaymentDisclosureAgreement(disclosureType, { orderId, payOrderId }).then(({ data, error }) => {
      if (!isCurrent) return;
      setAgreement(data);
      setStatus(error ? "Alert" : "Success");
      if (error) {
        showDisclosureAlert(
          () => setStatus("Fetch"),
          () => setStatus("ErrorMessage"),
        );
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [isFetching, disclosureType, orderId, payOrderId, getPaymentDisclosureAgreement, showDisclosureAlert]);
  return { disclosureStatus, disclosureAgreement };
}
