import { SupportedLocale } from "@app/schema";
import { useState } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { Text } from "@/shared/components/text/Text";
import { internationalNumber } from "./internationalNumber";
import { PhonePrefixDocument } from "./phonePrefix.generated";
import { usePhoneVerificationStart } from "./usePhoneVerificationStart";

interface Props {
  pageType: PageType;
  /** The code that was sent can be checked with the token. */
  onCodeSent: (sent: { phoneNumber: string; completionToken: string }) => void;
}

/** Asks for the number that the wallet will know the user by, and sends a code to it. */
export function PhoneNumberEntry({ pageType, onCodeSent }: Props) {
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
    pageType,
    showErrorWhenSendingFails: true,
  });

  const proceed = async () => {
    if (!phoneNumber) return setError(t("Checkout.PhoneNumber.Incomplete"));
    const sent = await sendCode().catch(() => undefined);
    if (sent) onCodeSent({ phoneNumber, completionToken: sent[0] });
  };

  return (
    <>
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
            ? {
                align: "text",
                onlyShowWhenFocused: true,
                generate: () => <Text color="text-secondary">+{prefix}</Text>,
              }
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
    </>
  );
}
