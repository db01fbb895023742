import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

interface Props {
  address: { formatted: readonly string[] };
  onPositive: () => void;
  onNegative: () => void;
  loading: boolean;
}

/** Asks whether the user's orders go to an address that they have given for something else. */
export function SuggestedShippingAddress({ address, onPositive, onNegative, loading }: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const side = isAccessibleFontScale ? undefined : { flex: 1 };
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" gap="space-16">
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {t("Pay.SuggestedAddress.Title")}
      </Text>
      <Text color="text-secondary" textAlign="center">
        {t("Pay.SuggestedAddress.Description")}
      </Text>
      <Card>
        <Text textAlign="center">{address.formatted.join("\n")}</Text>
      </Card>
      <Box
        alignSelf="stretch"
        flexDirection={isAccessibleFontScale ? "column-reverse" : "row"}
        gap="space-12"
        marginTop="space-8"
      >
        <Button
          variant="borderless"
          size="l"
          text={t("Pay.SuggestedAddress.NegativeCTA")}
          accessibilityHint={t("Pay.SuggestedAddress.NegativeCTAA11yHint")}
          disabled={loading}
          containerStyle={side}
          onPress={onNegative}
        />
        <Button
          size="l"
          text={t("Pay.SuggestedAddress.PositiveCTA")}
          accessibilityHint={t("Pay.SuggestedAddress.PositiveCTAA11yHint")}
          loading={loading}
          containerStyle={side}
          onPress={onPositive}
        />
      </Box>
    </Box>
  );
}
