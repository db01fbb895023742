import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import { respondToPurchase } from "./respondToPurchase";

type Answer = "confirm" | "deny";

interface Request {
  /** Without one there is nothing that could be answered. */
  token: string | undefined;
  rezeName: string | undefined;
  analyticsTraceId: string;
  /** The server has the answer. */
  onDismiss: () => void;
}

/** Sends the user's answer to a purchase: one, which can be tried again only while the server hasn't taken it. */
export function useSendAuthentication({ token, rezeName, analyticsTraceId, onDismiss }: Request) {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const [sending, setSending] = useState<Answer>();
  const isAnswered = useRef(false);

  const { send } = useActions(() => ({
    async answer(status: Answer) {
      if (isAnswered.current) return;
      isAnswered.current = true;
      setSending(status);
      try {
        await respondToPurchase(client, { token: token ?? "", status, analyticsTraceId });
      } catch (error) {
        bugsnag.warn(error);
        isAnswered.current = false;
        setSending(undefined);
        return showErrorWithNetworkCheck();
      }
      const store = rezeName ?? t("Pay.Approval.Store");
      showInfo(t(`Pay.Approval.${status === "confirm" ? "Confirmed" : "Denied"}`, { store }));
      onDismiss();
    },
    onConfirm: () => send.answer("confirm"),
    onDeny: () => send.answer("deny"),
  }));
  return { onConfirm: send.onConfirm, onDeny: send.onDeny, sending };
}
