import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import { useEffect, useRef, useState } from "react";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import {
  PhoneVerificationError,
  PhoneVerificationErrorType,
  throwRefusal,
  type VerificationPayload,
} from "./PhoneVerificationError";
import {
  UserPhoneNumberVerifyDocument,
  WalletNumberDocument,
  type WalletNumberQuery,
} from "./phoneVerification.generated";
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
  const { mode = "set" } = options;
  const client = useApolloClient();
  const { showErrorWithNetworkCheck } = useToast();
  const { sendCode, removePhoneNumber, showErrorAlert, isSendingCode, isRemovingNumber, sendCodeError } =
    usePhoneVerificationStart(options);
  const [isVerifyingCode, setVerifyingCode] = useState(false);
  const [verificationError, setVerificationError] = useState<unknown>();
  const [completionTokenError, setCompletionTokenError] = useState<unknown>();
  const token = useRef(completionToken);
  const isVerifying = useRef(false);
  // A code is used up by the check, also when its answer is lost. Then the server calls it wrong.
  const last = useRef<LastTry<VerificationPayload>>({});
  const isMounted = useMountedRef();
  const isVerified = useRef(false);

  const { send } = useActions(() => ({
    async submitCode(code: string) {
      if (isVerifying.current) return;
      isVerifying.current = true;
      setVerifyingCode(true);
      setVerificationError(undefined);
      try {
        const payload = await makeChange(client, {
          async send(): Promise<VerificationPayload> {
            const { data } = await client.mutate({
              mutation: UserPhoneNumberVerifyDocument,
              variables: { completionToken: token.current, code },
            });
            return data?.userPhoneNumberVerify;
          },
          question: { query: WalletNumberDocument, variables: {}, fetchPolicy: "no-cache" },
          find: (wallet) => (isNumberVerified(wallet, options) ? { userErrors: [] } : undefined),
          once: { wish: "verified", last: last.current },
          onLate: () => isMounted.current && send.succeed(),
        });
        throwRefusal(payload);
        if (!payload) throw new Error("The server didn't check the code");
      } catch (error) {
        return send.showFailure(error);
      } finally {
        isVerifying.current = false;
        setVerifyingCode(false);
      }
      send.succeed();
    },

    succeed() {
      if (isVerified.current) return;
      isVerified.current = true;
      onSuccess(mode);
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

/** Whether the wallet has the number as one that is the user's. */
function isNumberVerified(
  { currentUser, payUserStatus }: WalletNumberQuery,
  { mode, phoneNumber, useEscrowData }: PhoneVerificationStartOptions,
) {
  const status = payUserStatus?.status;
  if (mode === "confirm" || useEscrowData) return status === PayConfirmStatus.confirmed;
  const known = currentUser?.userStatus?.phone;
  const isKnown = !!phoneNumber && !!known && digitsOf(phoneNumber) === digitsOf(known);
  return isKnown && status !== PayConfirmStatus.must_confirm_phone_number;
}

const digitsOf = (phoneNumber: string) => phoneNumber.replace(/\D/g, "");
