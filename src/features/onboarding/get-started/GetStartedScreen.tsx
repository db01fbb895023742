import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useDisableButtons } from "../flow/flowState";
import { useStepProps } from "../flow/useStepProps";
import { SplashLogo } from "../splash/SplashLogo";
import { StartLayout } from "../splash/StartLayout";
import type { GetStartedProps } from "./GetStartedStep";

export function GetStartedScreen() {
  const { onGetStarted } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();

  return (
    <StartLayout
      logo={<SplashLogo isPlaying={false} />}
      isStarting={buttonsDisabled}
      onStart={() => onGetStarted?.()}
    >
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
