import { PayConfirmStatus } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PhoneNumberEntry } from "@/features/pay/verification/PhoneNumberEntry";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import type { PayScreens } from "./payScreens";

type Props = NativeStackScreenProps<PayScreens, "PayEnterPhoneNumber">;

/** Sends a code to the number that the wallet has and doesn't trust yet, or else to a new one. */
export function PayEnterPhoneNumberScreen({ navigation, route: { params } }: Props) {
  const [entersOther, setEntersOther] = useState(false);
  // Back from the code, the wallet may have no number any more.
  const isKnown = params?.status === PayConfirmStatus.must_confirm_phone_number && !entersOther;
  const verify = (sent: PayScreens["PayVerifyCode"]) => {
    if (navigation.isFocused()) navigation.navigate("PayVerifyCode", sent);
  };
  return (
    <WalletFormLayout screenName={PageType.PaySignupStart} title={t("Checkout.PhoneNumber.Header")}>
      {isKnown ? (
        <KnownNumber onCodeSent={verify} onEnterOther={() => setEntersOther(true)} />
      ) : (
        <PhoneNumberEntry pageType={PageType.PaySignupStart} onCodeSent={verify} />
      )}
    </WalletFormLayout>
  );
}

interface KnownNumberProps {
  onCodeSent: (sent: PayScreens["PayVerifyCode"]) => void;
  onEnterOther: () => void;
}

function KnownNumber({ onCodeSent, onEnterOther }: KnownNumberProps) {
  const { sendCode, isSendingCode } = usePhoneVerificationStart({
    mode: "confirm",
    showErrorWhenSendingFails: true,
  });
  const send = async () => {
    const [completionToken, phoneNumber = ""] = (await sendCode().catch(() => undefined)) ?? [];
    if (!completionToken) return;
    onCodeSent({ completionToken, phoneNumber, status: PayConfirmStatus.must_confirm_phone_number });
  };
  return (
    <>
      <Text variant="bodyLarge" color="text-secondary">
        {t("Pay.Signup.KnownNumber")}
      </Text>
      <Button size="l" text={t("Pay.Signup.SendCode")} loading={isSendingCode} onPress={send} />
      <Button
        variant="borderless"
        text={t("Checkout.PhoneNumberVerification.ChangePhoneNumber")}
        onPress={onEnterOther}
      />
    </>
  );
}
