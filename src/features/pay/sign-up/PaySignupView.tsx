import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { VirtualPayCard } from "@/features/pay/card-pictures/VirtualPayCard";
import { useIdentityData } from "@/network/session/useIdentityData";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { Text } from "@/shared/components/text/Text";

interface Props {
  loading: boolean;
  onPressCTA: () => void;
}

const reasons: readonly [IconName, string][] = [
  ["bolt", "Pay.Signup.Fast"],
  ["privacy-shield", "Pay.Signup.Safe"],
  ["shipment", "Pay.Signup.Track"],
];

/** Why to have a wallet. */
export function PaySignupView({ loading, onPressCTA }: Props) {
  const { identity } = useIdentityData();
  return (
    <Box flexGrow={1} gap="space-24">
      <Box alignItems="center" {...hideFromAccessibility(true)}>
        <VirtualPayCard name={identity?.name ?? t("Pay.Signup.You")} borderRadius="radius-16" />
      </Box>
      <Box gap="space-8">
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {t("Pay.Signup.Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {t("Pay.Signup.Description")}
        </Text>
      </Box>
      <Box gap="space-16" flexGrow={1}>
        {reasons.map(([icon, text]) => (
          <Box key={icon} flexDirection="row" alignItems="center" gap="space-16">
            <Icon name={icon} size="xl" color="text-brand" />
            <Text flex={1}>{t(text)}</Text>
          </Box>
        ))}
      </Box>
      <Button size="l" text={t("Pay.Signup.Continue")} loading={loading} onPress={onPressCTA} />
    </Box>
  );
}
