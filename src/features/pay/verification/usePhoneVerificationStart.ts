import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { TovoNavigation } from "@/navigation/useTovoNavigation";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { isPayUser } from "@/network/session/accounts";
import { useAlert } from "@/shared/components/alert/useAlert";
import {
  failureText,
  PhoneVerificationError,
  PhoneVerificationErrorType,
  throwRefusal,
  type VerificationPayload,
} from "./PhoneVerificationError";
import {
  UserPhoneNumberConfirmInitiateDocument,
  UserPhoneNumberDiscardDocument,
  UserPhoneNumberSetInitiateDocument,
  WalletNumberDocument,
} from "./phoneVerification.generated";

/** "confirm": for the number that the wallet holds already. */
export type VerificationMode = "confirm" | "set";

export interface PhoneVerificationStartOptions {
  /** Default "set". */
  mode?: VerificationMode;
  /** Where the number is removed, for reports. */
  pageType?: PageType;
  /** The number to set. */
  phoneNumber?: string | null;
  /** Sets the number that a store holds for the user, with the rest of what it holds. */
  useEscrowData?: boolean;
  showErrorWhenSendingFails?: boolean;
  onErrorDismiss?: () => void;
}

/** The completion token belongs to the code that was sent; "confirm" also answers the number that it went to. */
type SentCode = [completionToken: string, userPhoneNumber?: string];

interface CodeScreen {
  navigation: Pick<TovoNavigation, "navigate">;
  params?: object;
  initial?: boolean;
}

/** Has the server send a code to the user's phone. The other half is `usePhoneVerification`. */
export function usePhoneVerificationStart({
  mode = "set",
  pageType,
  phoneNumber = null,
  useEscrowData,
  showErrorWhenSendingFails = false,
  onErrorDismiss,
}: PhoneVerificationStartOptions = {}) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  const { showAlert } = useAlert();
  const [isSendingCode, setSendingCode] = useState(false);
  const [isRemovingNumber, setRemovingNumber] = useState(false);
  const [sendCodeError, setSendCodeError] = useState<unknown>();
  const sending = useRef<Promise<SentCode>>(undefined);
  const removing = useRef<Promise<void>>(undefined);
  const lastDiscard = useRef<LastTry<VerificationPayload>>({});

  const { send } = useActions(() => ({
    async initiate(): Promise<SentCode> {
      if (mode === "confirm") {
        const { data } = await client.mutate({ mutation: UserPhoneNumberConfirmInitiateDocument });
        const answer = data?.userPhoneNumberConfirmInitiate;
        throwRefusal(answer);
        return [tokenOf(answer), answer?.userPhoneNumber ?? undefined];
      }
      const { data } = await client.mutate({
        mutation: UserPhoneNumberSetInitiateDocument,
        variables: { phoneNumber, useEscrowData },
      });
      throwRefusal(data?.userPhoneNumberSetInitiate);
      return [tokenOf(data?.userPhoneNumberSetInitiate)];
    },

    async sendOnce(): Promise<SentCode> {
      setSendingCode(true);
      try {
        const sent = await send.initiate();
        setSendCodeError(undefined);
        return sent;
      } catch (error) {
        if (showErrorWhenSendingFails) send.showErrorAlert({ error, onDismiss: onErrorDismiss });
        setSendCodeError(error);
        throw error;
      } finally {
        sending.current = undefined;
        setSendingCode(false);
      }
    },

    /** Each is a text message: a second press takes part in the first. Rejects when none was sent. */
    sendCode(): Promise<SentCode> {
      sending.current ??= send.sendOnce();
      return sending.current;
    },

    async sendCodeAndNavigate({ navigation, params, initial }: CodeScreen) {
      const [completionToken, userPhoneNumber] = await send.sendCode();
      if (!userPhoneNumber) return;
      navigation.navigate("PayVerificationFullScreen", {
        screen: "PayVerifyCodeAccelerated",
        initial,
        params: { ...params, completionToken, userPhoneNumber },
      });
    },

    async discard() {
      const payload = await makeChange(client, {
        async send(): Promise<VerificationPayload> {
          return (await client.mutate({ mutation: UserPhoneNumberDiscardDocument })).data
            ?.userPhoneNumberDiscard;
        },
        question: { query: WalletNumberDocument, variables: {}, fetchPolicy: "no-cache" },
        // Without a number there is no wallet.
        find: ({ payUserStatus: wallet }) =>
          wallet?.status && !isPayUser(wallet.status) ? { userErrors: [] } : undefined,
        once: { wish: "discarded", last: lastDiscard.current },
      });
      throwRefusal(payload);
      if (!payload) throw new Error("The server didn't remove the number");
    },

    async removeOnce() {
      setRemovingNumber(true);
      try {
        await send.discard();
        reportEvent({
          type: "interaction",
          interactionType: InteractionType.PayPhoneNumberDisconnected,
          pageType,
        });
        produceEventBusEvent("pay_phone_number_removed");
      } catch (error) {
        if (error instanceof PhoneVerificationError) bugsnag.error(error);
        throw error;
      } finally {
        removing.current = undefined;
        setRemovingNumber(false);
      }
    },

    /** Takes the number out of the wallet. Rejects when it stays there. */
    removePhoneNumber(): Promise<void> {
      removing.current ??= send.removeOnce();
      return removing.current;
    },

    showErrorAlert({ error, onDismiss }: { error: unknown; onDismiss?: () => void }) {
      showAlert({
        title: t("Pay.VerifyStart.ErrorAlert.Title"),
        message: failureText(error),
        positiveText: t("Pay.VerifyStart.ErrorAlert.Confirm"),
        onPositive: onDismiss,
        onCancel: onDismiss,
      });
    },
  }));

  const { sendCode, sendCodeAndNavigate, removePhoneNumber, showErrorAlert } = send;
  return {
    sendCode,
    sendCodeAndNavigate,
    removePhoneNumber,
    showErrorAlert,
    isSendingCode,
    isRemovingNumber,
    sendCodeError,
  };
}

function tokenOf(answer: { completionToken?: string | null } | null | undefined) {
  if (answer?.completionToken) return answer.completionToken;
  const error = new PhoneVerificationError(PhoneVerificationErrorType.invalid_completion_token);
  bugsnag.error(error);
  throw error;
}
