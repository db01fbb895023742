import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { usePhoneVerificationStart } from "./usePhoneVerificationStart";

/** For links that ask the user to confirm the wallet's phone number. */
export function useSendPhoneVerificationCode() {
  const navigation = useTovoNavigation();
  const { sendCodeAndNavigate } = usePhoneVerificationStart({
    mode: "confirm",
    pageType: PageType.DeepLinkUrl,
    showErrorWhenSendingFails: true,
  });
  const { send } = useActions(() => ({
    // The alert has told of a failure.
    sendCode: () => sendCodeAndNavigate({ navigation }).catch(() => undefined),
  }));
  return send.sendCode;
}
