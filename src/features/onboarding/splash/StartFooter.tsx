import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { TermsAndPrivacy } from "../TermsAndPrivacy";

interface Props {
  onStart?: () => void;
  /** The user has pressed, and the next screen is on its way. */
  isStarting?: boolean;
}

/** Leads on from each of the screens that welcome the user. */
export const StartFooter = ({ onStart, isStarting }: Props) => (
  <VStack gap="space-16">
    <Button
      variant="secondary"
      size="l"
      text={t("SmartOnboarding.GetStarted.Button")}
      loading={isStarting}
      onPress={onStart}
    />
    <TermsAndPrivacy prefixText={t("Onboarding.GetStartedCondensed.Disclaimer")} />
  </VStack>
);
