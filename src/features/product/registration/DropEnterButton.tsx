import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { getRegistrationChallenge } from "@/features/product/drops/challenges";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { Button } from "@/shared/components/buttons/Button";
import { Switch } from "@/shared/components/forms/Switch";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import type { DropConsent } from "./useDropConsent";

export interface DropEnterButtonProps extends DropConsent {
  productDrop: ProductDropFragment;
  rezeName: string;
  onPress?: () => void;
  /** Absent for a store without a privacy policy. */
  onPressPrivacy?: () => void;
  disabled?: boolean;
  loading?: boolean;
}

/** The first step into a drop. Who is about to register can say whether the store may write to them. */
export function DropEnterButton({
  productDrop,
  rezeName,
  consent,
  onChangeConsent,
  onPress,
  onPressPrivacy,
  disabled,
  loading,
}: DropEnterButtonProps) {
  const { reportEvent } = useQuillet();
  const registration = getRegistrationChallenge(productDrop);
  const isAsked = registration?.state === "notStarted" && registration.defaultConsentState !== undefined;
  const press = () => {
    if (!onPress) return;
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.ProductDropsSectionPressEnter,
      interactionValue: isAsked ? (consent ? "consent_opt_in" : "consent_opt_out") : undefined,
    });
    // What stands there is agreed to now.
    if (isAsked && consent !== undefined) onChangeConsent(consent);
    onPress();
  };
  return (
    <VStack gap="space-12">
      {isAsked && (
        <ConsentRow
          rezeName={rezeName}
          consent={consent}
          onChangeConsent={onChangeConsent}
          onPressPrivacy={onPressPrivacy}
        />
      )}
      <Button
        testID="DROP_ENTER_BUTTON"
        variant="secondary"
        text={
          productDrop.displayCustomizations?.enterTheDropLabel || t("Products.Drops.EnterDropButton.Text")
        }
        accessibilityLabel={t("Products.Drops.EnterDropButton.Text")}
        disabled={disabled}
        loading={loading}
        onPress={press}
      />
    </VStack>
  );
}

function ConsentRow({
  rezeName,
  consent,
  onChangeConsent,
  onPressPrivacy,
}: DropConsent & Pick<DropEnterButtonProps, "rezeName" | "onPressPrivacy">) {
  const question = t("Products.Drops.EnterDropButton.ConsentText", { rezeName });
  return (
    <HStack testID="DROPS_ENTER_BUTTON_CONSENT" alignItems="center" gap="space-12">
      <Text variant="caption" color="text-secondary" flex={1}>
        {question}
        {onPressPrivacy && (
          <>
            {" "}
            <PressableText
              testID="DROP_CONSENT_PRIVACY_POLICY_BUTTON"
              variant="caption"
              textDecorationLine="underline"
              onPress={onPressPrivacy}
            >
              {t("Products.Drops.EnterDropButton.ConsentPrivacyButton")}
            </PressableText>
          </>
        )}
      </Text>
      <Switch accessibilityLabel={question} value={consent} onValueChange={onChangeConsent} />
    </HStack>
  );
}
