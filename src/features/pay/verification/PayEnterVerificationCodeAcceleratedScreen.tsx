import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { RenderPassNameState } from "@/observability/screens/renderPass";
import { useToast } from "@/shared/components/toast/useToast";
import { PhoneNumberVerificationView } from "./PhoneNumberVerificationView";
import { usePhoneVerification } from "./usePhoneVerification";

interface Props {
  route: {
    params: {
      completionToken: string;
      userPhoneNumber: string;
      /** Removes the number and closes the screen. Without it the number can't be changed here. */
      onRemovePhoneNumber?: () => Promise<void>;
    };
  };
}

/** Lets the user confirm the wallet's phone number. The code is on its way already. */
export function PayEnterVerificationCodeAcceleratedScreen({ route: { params } }: Props) {
  const { completionToken, userPhoneNumber, onRemovePhoneNumber } = params;
  const navigation = useTovoNavigation();
  const { showInfo } = useToast();
  const [, setSkippedAt] = usePersistedState<number>("payVerifySkipped");
  const [isRemovingNumber, setRemovingNumber] = useState(false);

  const { send } = useActions(() => ({
    close: () => navigation.getParent()?.goBack(),
    /** Home won't ask again for a while. */
    doLater() {
      setSkippedAt(Date.now());
      send.close();
    },
    succeeded() {
      produceEventBusEvent("pay_phone_number_confirmed");
      showInfo(t("EnterCode.VerifiedSuccessToast"));
      if (navigation.isFocused()) send.close();
    },
    async removeNumber() {
      setRemovingNumber(true);
      await onRemovePhoneNumber?.();
      setRemovingNumber(false);
    },
  }));
  const verification = usePhoneVerification({
    completionToken,
    mode: "confirm",
    pageType: PageType.PayEnterVerificationCode,
    showErrorWhenSendingFails: true,
    onSuccess: send.succeeded,
  });

  return (
    <ScrollableLayout
      screenName={PageType.PayEnterVerificationCode}
      performanceMeasureProps={{ interactive: true, renderPassName: RenderPassNameState.networkRender }}
      keyboardShouldPersistTaps="handled"
      headerOptions={{
        title: t("EnterCode.Title"),
        leftButtonProps: [
          { icon: "cross", accessibilityLabel: t("Header.CloseA11yLabel"), onPress: send.doLater },
        ],
      }}
    >
      <PhoneNumberVerificationView
        phoneNumber={userPhoneNumber}
        verification={{ ...verification, isRemovingNumber }}
        shouldShowMenuOnResend
        onDoLater={send.doLater}
        onRemovePhoneNumber={onRemovePhoneNumber && send.removeNumber}
      />
    </ScrollableLayout>
  );
}
