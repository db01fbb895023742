import { SupportedLocale } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { usePhoneVerificationStart } from "@/features/pay/verification/usePhoneVerificationStart";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { Text } from "@/shared/components/text/Text";
import { CheckoutStep, checkoutParamsOf, type OnboardingScreens } from "./checkoutSteps";
import { internationalNumber } from "./internationalNumber";
import { PhonePrefixDocument } from "./phonePrefix.generated";
import { StepLayout } from "./StepLayout";
import { useCheckoutOnboardingHeader } from "./useCheckoutOnboardingHeader";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutPhoneNumber">;

/** Begins a first purchase with the number that the wallet will know the user by. */
export function PhoneNumberScreen({ navigation, route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.PhoneNumber });
  const [typed, setTyped] = useState("");
  const [error, setError] = useState<string>();
  const { data } = useQuery(PhonePrefixDocument, {
    variables: { countryCode: getCountryCode(), locale: SupportedLocale.EN },
    fetchPolicy: "cache-first",
    // The number can be typed with its prefix.
    useDefaultErrorHandling: false,
  });
  const prefix = data?.country?.phoneNumberPrefix;
  const phoneNumber = internationalNumber(typed, prefix);
  const { sendCode, isSendingCode } = usePhoneVerificationStart({
    phoneNumber,
    pageType: PageType.CheckoutPhoneNumber,
    showErrorWhenSendingFails: true,
  });

  const proceed = async () => {
    if (!phoneNumber) return setError(t("Checkout.PhoneNumber.Incomplete"));
    const sent = await sendCode().catch(() => undefined);
    if (!sent || !navigation.isFocused()) return;
    navigation.push("CheckoutPhoneVerification", {
      ...checkoutParamsOf(params),
      phoneNumber,
      userFlow: "sms",
      completionToken: sent[0],
      progress: { status: "will create pay account" },
    });
  };

  return (
    <StepLayout step={CheckoutStep.PhoneNumber}>
      <Text variant="bodyLarge" color="text-secondary">
        {t("Checkout.PhoneNumber.Description")}
      </Text>
      <TextField
        label={t("Checkout.PhoneNumber.Label")}
        value={typed}
        onChangeText={(text) => {
          setTyped(text);
          setError(undefined);
        }}
        error={error}
        disabled={isSendingCode}
        leadingComponent={
          prefix && !typed.startsWith("+")
            ? { align: "text", generate: () => <Text color="text-secondary">+{prefix}</Text> }
            : undefined
        }
        autoFocus
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        autoComplete="tel"
        returnKeyType="done"
        onSubmitEditing={proceed}
      />
      <Box paddingTop="space-8">
        <Button
          size="l"
          text={t("Checkout.PhoneNumber.Continue")}
          loading={isSendingCode}
          onPress={proceed}
        />
      </Box>
    </StepLayout>
  );
}
