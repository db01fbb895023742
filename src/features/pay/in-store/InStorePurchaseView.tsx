import { t } from "@/core/i18n/translator";
import { CardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { formatCardBrand } from "@/features/pay/cards/formatCardBrand";
import { Box } from "@/shared/components/box/Box";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { addressInputOf, type SavedCard, useUpdateRetailSetting } from "./useUpdateRetailSetting";

const textOf = (name: string) => t(`ProgressiveOnboarding.AutoImportOrdersProfile.InStorePurchase.${name}`);

export const InStorePurchaseView = ({ cards }: { cards: readonly SavedCard[] }) => (
  <Box backgroundColor="bg-fill">
    <VStack gap="space-4" marginBottom="space-16">
      <Text variant="sectionTitle" accessibilityRole="header">
        {textOf("Cards")}
      </Text>
      <Text variant="bodySmall">{textOf("Subtitle")}</Text>
    </VStack>
    {cards.map((card) => (
      <PaymentCardRow key={card.id} card={card} />
    ))}
    <Divider variant="list_divider" />
  </Box>
);

const LOGO_SIZE = 44;

function PaymentCardRow({ card }: { card: SavedCard }) {
  const updateRetailSetting = useUpdateRetailSetting();
  const { brand, lastDigits, retailCardBuyerIdentificationEnabled } = card.paymentCard ?? {};
  return (
    <HStack alignItems="center" gap="space-12" borderTopWidth={1} borderColor="border-tertiary">
      {/* Cards without a mark leave its place free, so that the names stand in line. */}
      <Box width={LOGO_SIZE}>
        <CardBrandLogo brand={brand} size={LOGO_SIZE} />
      </Box>
      <Box flex={1}>
        <SettingsToggleItem
          paddingVertical="space-16"
          label={t("Pay.CreditCard.EndingIn", {
            creditCard: formatCardBrand(brand) ?? t("Pay.Settings.Card"),
            number: lastDigits ?? "",
          })}
          disabled={!addressInputOf(card)}
          toggled={!!retailCardBuyerIdentificationEnabled}
          toggleTestID={`TESTID_RETAIL_RECEIPT_LOOKUP_SETTING_${card.id}`}
          onPress={(isEnabled) => updateRetailSetting(card, isEnabled)}
        />
      </Box>
    </HStack>
  );
}
