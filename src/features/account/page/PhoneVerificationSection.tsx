import { PageType } from "@/core/currentPage/pageType";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { PhoneVerificationCard } from "./PhoneVerificationCard";

/** For who has a wallet whose phone number isn't confirmed. */
export function PhoneVerificationSection() {
  const navigation = useTovoNavigation();
  const { sendCodeAndNavigate } = usePhoneVerificationStart({
    mode: "confirm",
    pageType: PageType.AccountProfile,
    showErrorWhenSendingFails: true,
  });
  // The alert has told of a failure.
  return (
    <PhoneVerificationCard onVerify={() => sendCodeAndNavigate({ navigation }).catch(() => undefined)} />
  );
}
