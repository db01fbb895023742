import { PayConfirmStatus } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { PhoneNumberVerificationView } from "@/features/pay/verification/PhoneNumberVerificationView";
import { usePhoneVerification } from "@/features/pay/verification/usePhoneVerification";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { usePayStatus } from "@/shop/pay/usePayStatus";

const pageType = PageType.PasskeyPaySignupPhoneNumberVerification;

interface Props {
  route: { params: { completionToken: string; phoneNumber: string } };
}

/** Before a passkey is added: the wallet's phone must be the user's. The code is on its way already. */
export function PasskeyPaySignupPhoneNumberVerificationScreen({ route: { params } }: Props) {
  const { completionToken, phoneNumber } = params;
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { status } = usePayStatus();

  const { send } = useActions(() => ({
    close: () => navigation.getParent()?.goBack(),
    succeeded() {
      produceEventBusEvent("pay_phone_number_confirmed");
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.PasskeyAddedSmsVerficiationCode,
        pageType,
      });
      if (navigation.isFocused()) send.close();
    },
  }));
  const verification = usePhoneVerification({
    completionToken,
    phoneNumber,
    mode: status === PayConfirmStatus.must_confirm_phone_number ? "confirm" : "set",
    pageType,
    showErrorWhenSendingFails: true,
    onSuccess: send.succeeded,
    onInvalidTokenErrorDismiss: send.close,
  });

  return (
    <KeyboardAvoidingView>
      <ScrollableLayout
        screenName={pageType}
        keyboardShouldPersistTaps="handled"
        headerOptions={{
          title: t("Account.Passkeys.AddPasskey.ConfirmItsYou"),
          hasLargeTitle: true,
          leftButtonProps: [
            { icon: "cross", accessibilityLabel: t("Header.CloseA11yLabel"), onPress: send.close },
          ],
        }}
      >
        <PhoneNumberVerificationView phoneNumber={phoneNumber} verification={verification} />
      </ScrollableLayout>
    </KeyboardAvoidingView>
  );
}
