import { PayConfirmStatus } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { PhoneVerificationCard } from "./PhoneVerificationCard";

/** For who has a wallet whose phone number isn't confirmed. */
export function PhoneVerificationSection() {
  const navigation = useTovoNavigation();
  const { status, error, refetch } = usePayStatus({
    queryVars: { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false },
  });
  useRetryOnceConnected(!!error, () => void refetch().catch(() => undefined));
  const { sendCodeAndNavigate } = usePhoneVerificationStart({
    mode: "confirm",
    pageType: PageType.AccountProfile,
    showErrorWhenSendingFails: true,
  });
  if (status !== PayConfirmStatus.must_confirm_phone_number) return null;
  // The alert has told of a failure.
  return (
    <PhoneVerificationCard onVerify={() => sendCodeAndNavigate({ navigation }).catch(() => undefined)} />
  );
}
