import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { ManagedAddress } from "./addresses/ManagedAddress";
import { useUserPayAddresses } from "./addresses/payAddresses";
import { PaymentCardList } from "./cards/PaymentCardList";

/** What the user's wallet holds. */
export function PaySettingsScreen() {
  const navigation = useTovoNavigation();
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("Pay.Settings.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"], gap: Spacing["space-12"] }}
    >
      <Text variant="subtitle" accessibilityRole="header">
        {t("Pay.Settings.Cards")}
      </Text>
      <PaymentCardList />
      <Button
        variant="secondary"
        text={t("Pay.AddPaymentCard.Title")}
        onPress={() => navigation.navigate("PayAddPaymentCard")}
      />
      <Text variant="subtitle" accessibilityRole="header" marginTop="space-16">
        {t("Pay.Settings.Addresses")}
      </Text>
      <Addresses />
      <Button
        variant="secondary"
        text={t("BuyerAddress.AddAddress")}
        onPress={() => navigation.navigate("AddShippingAddress")}
      />
    </ScrollableLayout>
  );
}

function Addresses() {
  const { payAddresses, loading } = useUserPayAddresses();
  if (!payAddresses && loading) return <PlaceholderBox height={56} borderRadius="radius-12" />;
  if (!payAddresses?.length) return <Text color="text-secondary">{t("Pay.Settings.NoAddresses")}</Text>;
  return (
    <Box>
      {payAddresses.map((payAddress) => (
        <ManagedAddress key={payAddress.id} payAddress={payAddress} />
      ))}
    </Box>
  );
}
