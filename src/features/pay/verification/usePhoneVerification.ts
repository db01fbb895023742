import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import { useEffect, useRef, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import { usePayAccountInfo } from "@/shop/pay/usePayAccountInfo";
import { PhoneVerificationError, PhoneVerificationErrorType, throwRefusal } from "./PhoneVerificationError";
import { UserPhoneNumberVerifyDocument } from "./phoneVerification.generated";
import {
  type PhoneVerificationStartOptions,
  usePhoneVerificationStart,
  type VerificationMode,
} from "./usePhoneVerificationStart";

interface Options extends Omit<PhoneVerificationStartOptions, "onErrorDismiss"> {
  /** Of the code that was sent already; without one the first code is sent now. */
  completionToken?: string;
  /** Called once the server has accepted the code. */
  onSuccess: (mode: VerificationMode) => void;
  /** The user has read that the code can't be checked any more. */
  onInvalidTokenErrorDismiss?: () => void;
}

/** Checks the code that was sent to the user's phone, and sends another on request. */
export function usePhoneVerification({
  completionToken = "",
  onSuccess,
  onInvalidTokenErrorDismiss,
  ...options
}: Options) {
  const { mode = "set", phoneNumber, useEscrowData } = options;
  const client = useApolloClient();
  const { showErrorWithNetworkCheck } = useToast();
  const { currentPhoneNumber, currentPaySaved } = usePayAccountInfo();
  const { sendCode, removePhoneNumber, showErrorAlert, isSendingCode, isRemovingNumber, sendCodeError } =
    usePhoneVerificationStart(options);
  const [isVerifyingCode, setVerifyingCode] = useState(false);
  const [verificationError, setVerificationError] = useState<unknown>();
  const [completionTokenError, setCompletionTokenError] = useState<unknown>();
  const token = useRef(completionToken);
  const isVerifying = useRef(false);
  /** A check's answer was lost: the code may be used up, and then the server calls it wrong. */
  const isUnanswered = useRef(false);

  const { send } = useActions(() => ({
    async submitCode(code: string) {
      if (isVerifying.current) return;
      isVerifying.current = true;
      setVerifyingCode(true);
      setVerificationError(undefined);
      try {
        const { data } = await client.mutate({
          mutation: UserPhoneNumberVerifyDocument,
          variables: { completionToken: token.current, code },
        });
        throwRefusal(data?.userPhoneNumberVerify);
        if (!data?.userPhoneNumberVerify) throw new Error("The server didn't check the code");
      } catch (error) {
        if (!(error instanceof PhoneVerificationError)) isUnanswered.current = true;
        const isVerified = isUnanswered.current && (await send.isVerified().catch(() => false));
        if (!isVerified) return send.showFailure(error);
      } finally {
        isVerifying.current = false;
        setVerifyingCode(false);
      }
      onSuccess(mode);
    },

    /** Whether the wallet has the number as one that is the user's. */
    async isVerified() {
      const [{ status }, known] = await Promise.all([currentPaySaved(), currentPhoneNumber()]);
      if (mode === "confirm" || useEscrowData) return status === PayConfirmStatus.confirmed;
      const isKnown = !!phoneNumber && digitsOf(phoneNumber) === digitsOf(known ?? "");
      return isKnown && status !== PayConfirmStatus.must_confirm_phone_number;
    },

    showFailure(error: unknown) {
      // The code may well be right: only the server can call it wrong.
      if (!(error instanceof PhoneVerificationError)) return showErrorWithNetworkCheck();
      if (error.message !== PhoneVerificationErrorType.submit_code_without_token) {
        return setVerificationError(error.message);
      }
      setCompletionTokenError(error);
      showErrorAlert({ error, onDismiss: onInvalidTokenErrorDismiss });
    },

    async resendCode() {
      setVerificationError(undefined);
      try {
        [token.current] = await sendCode();
        setCompletionTokenError(undefined);
      } catch {
        // `sendCodeError` tells it, and the alert where the caller wants one.
      }
    },
  }));

  useEffect(() => {
    if (!token.current) void send.resendCode();
  }, [send]);

  return {
    submitCode: send.submitCode,
    resendCode: send.resendCode,
    clearVerificationError: () => setVerificationError(undefined),
    removePhoneNumber,
    isVerifyingCode,
    isSendingCode,
    isRemovingNumber,
    verificationError,
    completionTokenError,
    sendCodeError,
  };
}

const digitsOf = (phoneNumber: string) => phoneNumber.replace(/\D/g, "");
