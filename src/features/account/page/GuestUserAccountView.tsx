import { UserOnboardingEntryPointEnum } from "@app/schema";
import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToSmartOnboarding } from "@/shop/onboarding/useNavigateToSmartOnboarding";
import { AccountCardFrame } from "./AccountCardFrame";
import { CardIllustrations } from "./CardIllustrations";

/** Lets a guest sign in. */
export function GuestUserAccountView() {
  const { reportEvent } = useQuillet();
  const navigateToSmartOnboarding = useNavigateToSmartOnboarding();
  const [isSigningIn, setSigningIn] = useState(false);
  const signIn = async () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ContinueLoginButtonTap,
      actionIntention: "forward/next",
      actionType: "tap",
      interactionValue: "initiate-smart-onboarding",
    });
    setSigningIn(true);
    await navigateToSmartOnboarding(UserOnboardingEntryPointEnum.ACCOUNT_SCREEN).finally(() =>
      setSigningIn(false),
    );
  };
  return (
    <AccountCardFrame testID="guest-sign-in-card" padding="space-16" gap="space-16" overflow="hidden">
      <CardIllustrations packageRight={2} />
      <VStack width="75%" gap="space-4">
        <Text variant="bodyTitleLarge" accessibilityRole="header">
          {t("Account.MainPage.GuestUser.SignInTitle")}
        </Text>
        <Text variant="bodySmall">{t("Account.MainPage.GuestUser.SignInContent")}</Text>
      </VStack>
      <Button
        text={t("Account.MainPage.GuestUser.SignInButtonCTA")}
        accessibilityLabel={t("Account.MainPage.GuestUser.SignInButtonCTA")}
        loading={isSigningIn}
        onPress={signIn}
      />
    </AccountCardFrame>
  );
}
