import { PayConfirmStatus } from "@app/schema";
import { useEffect, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { getFullPath, parseUrl } from "@/core/url";
import { handledUrls } from "@/navigation/links/launch/useSessionLaunch";
import { findMatches } from "@/navigation/links/table";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { useToast } from "@/shared/components/toast/useToast";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { PhoneVerificationErrorType } from "../verification/PhoneVerificationError";
import { usePhoneVerificationStart } from "../verification/usePhoneVerificationStart";

const CODE_SCREEN = "PayVerificationFullScreen";

/** Asks a user whose wallet needs its phone number confirmed for the code, as soon as the tabs are there. */
export function useConfirmPayPrompt(pageType: PageType) {
  const { isVerifiedOnboardedUser } = useAuthentication();
  const { status } = usePayStatus({
    queryVars: { fetchPolicy: "cache-first", skip: !isVerifiedOnboardedUser.value },
  });
  const [skippedAt, setSkippedAt] = usePersistedState<number>("payVerifySkipped");
  const { sendCode, removePhoneNumber } = usePhoneVerificationStart({ mode: "confirm", pageType });
  const navigation = useTovoNavigation();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const isSending = useRef(false);

  async function onRemovePhoneNumber() {
    try {
      await removePhoneNumber();
      showInfo(t("EnterCode.RemovedToast"));
      // The user may have left it meanwhile.
      if (navigation.getState().routes.at(-1)?.name === CODE_SCREEN) navigation.goBack();
    } catch (error) {
      console.error(error);
      showErrorWithNetworkCheck();
    }
  }

  const { send } = useActions(() => ({
    async prompt() {
      const isAsking = navigation.getState().routes.some(({ name }) => name === CODE_SCREEN);
      if (isSending.current || isAsking || hasHandledCashClaim()) return;
      isSending.current = true;
      try {
        const [completionToken, userPhoneNumber] = await sendCode();
        if (!userPhoneNumber) return;
        navigation.navigate(CODE_SCREEN, {
          screen: "PayVerifyCodeAccelerated",
          params: {
            userPhoneNumber,
            status,
            referral: { pageType: PageType.HomeTab, pageValue: "page_load" },
            onRemovePhoneNumber,
            completionToken,
          },
        });
      } catch (error) {
        if ((error as Error).message === PhoneVerificationErrorType.sms_limit_exceeded)
          setSkippedAt(Date.now());
        console.error(error);
      } finally {
        isSending.current = false;
      }
    },
  }));

  // Every send is a text message: nothing else that changes may bring another.
  useEffect(() => {
    const isKnown = skippedAt !== undefined;
    if (!isKnown || status !== PayConfirmStatus.must_confirm_phone_number) return;
    if (!shownInLastXhours(12, skippedAt ?? 0)) void send.prompt();
  }, [status, skippedAt, send]);
}

export const shownInLastXhours = (hours: number, time: number) => Date.now() - time < hours * 60 * 60 * 1000;

const CASH_LINKS: readonly (string | undefined)[] = ["CASH_CAMPAIGN", "CASH_CLAIM"];

/** Whoever came to collect cash is led through the wallet by that. */
const hasHandledCashClaim = () =>
  Object.keys(handledUrls).some((url) =>
    CASH_LINKS.includes(findMatches(getFullPath(parseUrl(url)) ?? "")?.route?.name),
  );
