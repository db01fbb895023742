import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { Text } from "@/shared/components/text/Text";

/** Tells where the code went. */
export const CodeDescription = ({ phoneNumber }: { phoneNumber: string }) => (
  <Text variant="bodyLarge" color="text-secondary" textAlign="center">
    {i18nWithReact("Checkout.PhoneNumberVerification.Description", {
      phoneNumber: (
        // On one line.
        <Text variant="bodyLargeBold">{phoneNumber.replace(/ /g, "\u00a0")}</Text>
      ),
    })}
  </Text>
);
