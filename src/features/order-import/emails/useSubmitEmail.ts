import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { refetchShown } from "@/network/hooks/refetchShown";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import {
  FeedbackEmailSubmitDocument,
  type FeedbackEmailSubmitMutationVariables,
} from "./emailFeedback.generated";

/** Gives what hands a mail to the server, to find an order in it, and tells the user how that went. */
export function useSubmitEmail() {
  const client = useApolloClient();
  const { showInfo, showError, showErrorWithNetworkCheck } = useToast();
  const [isSubmitting, setSubmitting] = useState(false);

  /** Answers whether the server took it. */
  async function submitEmail(variables: FeedbackEmailSubmitMutationVariables): Promise<boolean> {
    setSubmitting(true);
    try {
      const { data } = await client.mutate({ mutation: FeedbackEmailSubmitDocument, variables });
      const answer = data?.feedbackEmailSubmit;
      const refusal = answer?.userErrors[0]?.message;
      if (refusal) showError({ text: refusal, duration: LONG_TOAST_DURATION });
      else if (!answer) showErrorWithNetworkCheck();
      if (!answer || refusal) return false;
      showInfo(t("EmailPreview.Submitted"));
      refetchShown(client, "DeliveriesOrdersListFiltered");
      return true;
    } catch {
      showErrorWithNetworkCheck();
      return false;
    } finally {
      setSubmitting(false);
    }
  }
  return { submitEmail, isSubmitting };
}
