import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

const textOf = (name: string) => t(`ProgressiveOnboarding.AutoImportOrdersProfile.InStorePurchase.${name}`);

export function EmptyCardsView() {
  const navigation = useTovoNavigation();
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" gap="space-16" backgroundColor="bg-fill">
      <Box gap="space-4">
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {textOf("NoCardsSaved")}
        </Text>
        <Text variant="bodySmall" color="text-tertiary" textAlign="center">
          {textOf("AddCreditCardDescription")}
        </Text>
      </Box>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={textOf("AddCreditCardLabel")}
        onPress={() => navigation.navigate("PaySettings")}
      >
        <HStack alignItems="center" gap="space-8" minHeight={44}>
          <Icon name="plus-sign" size="l" color="text-brand" />
          <Text variant="buttonLarge" color="text-brand">
            {textOf("AddCreditCardLabel")}
          </Text>
        </HStack>
      </Touchable>
    </VStack>
  );
}
