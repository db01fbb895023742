import { useEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { setSmartOnboarding } from "@/core/onboardingState";
import { useShowRoot } from "@/navigation/useShowRoot";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { endSmartOnboarding } from "./smartOnboarding";
import { SplashLogo } from "./splash/SplashLogo";
import { StartLayout } from "./splash/StartLayout";

/** Welcomes a new user. */
// TODO(onboarding): the steps that the server chooses.
export function StartScreen() {
  const showRoot = useShowRoot();
  const start = () => {
    endSmartOnboarding();
    showRoot({ name: "App", params: { screen: "Home" } });
  };
  useEffect(() => {
    setSmartOnboarding(true);
    return () => setSmartOnboarding(false);
  }, []);
  // Who has just come back from their mail has nothing more to read here.
  useEventBusConsumer({ eventId: "email_verified", observer: start });

  return (
    <StartLayout logo={<SplashLogo isPlaying={false} />} onStart={start}>
      <VStack gap="space-8" padding="screen-margin">
        <Text variant="heroSmall" textAlign="center" accessibilityRole="header">
          {t("SmartOnboarding.GetStarted.Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {t("SmartOnboarding.GetStarted.Message")}
        </Text>
      </VStack>
    </StartLayout>
  );
}
