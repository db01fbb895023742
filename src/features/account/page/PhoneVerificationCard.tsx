import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { AccountCardFrame } from "./AccountCardFrame";
import { CardIllustrations } from "./CardIllustrations";

interface Props {
  /** The button waits until it is done. */
  onVerify: () => Promise<void>;
}

/** Invites the user to confirm the wallet's phone number. */
export function PhoneVerificationCard({ onVerify }: Props) {
  const [isStarting, setStarting] = useState(false);
  const verify = async () => {
    setStarting(true);
    await onVerify().finally(() => setStarting(false));
  };
  return (
    <AccountCardFrame testID="phone-verification-card" padding="space-16" gap="space-16" overflow="hidden">
      <CardIllustrations packageRight={-16} />
      <VStack width="90%" gap="space-4">
        <Text variant="bodyTitleLarge" accessibilityRole="header">
          {t("Account.MainPage.PhoneVerification.Title")}
        </Text>
        <Text variant="bodySmall" width="80%">
          {t("Account.MainPage.PhoneVerification.Description")}
        </Text>
      </VStack>
      <VStack gap="space-8">
        <Button
          text={t("Account.MainPage.PhoneVerification.CTA")}
          accessibilityLabel={t("Account.MainPage.PhoneVerification.CTA")}
          accessibilityHint={t("Account.MainPage.PhoneVerification.A11yHint")}
          loading={isStarting}
          onPress={verify}
        />
        <Text variant="caption" color="text-tertiary" textAlign="center">
          {t("Account.MainPage.PhoneVerification.CodeHint")}
        </Text>
      </VStack>
    </AccountCardFrame>
  );
}
