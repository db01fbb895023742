import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { isPayUser } from "@/network/session/accounts";
import { Button } from "@/shared/components/buttons/Button";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { ManagedAddressList } from "./addresses/ManagedAddressList";
import { useWalletAddresses } from "./addresses/useWalletAddresses";
import { PaymentCardList } from "./cards/PaymentCardList";
import { usePaymentCards } from "./cards/usePaymentCards";
import { TovoPayLogo } from "./TovoPayLogo";

/** What the user's wallet holds, or the way to one. */
export const PaySettingsScreen = () => (
  <ScrollableLayout
    screenName={PageType.AccountSettings}
    headerOptions={{ title: t("Pay.Settings.Title") }}
    contentContainerStyle={{ flexGrow: 1, paddingTop: Spacing["space-16"], gap: Spacing["space-12"] }}
  >
    <Wallet />
  </ScrollableLayout>
);

function Wallet() {
  const navigation = useTovoNavigation();
  const { status, error, refetch } = usePayStatus({
    queryVars: { fetchPolicy: "cache-and-network", useDefaultErrorHandling: false },
  });
  if (!status) return error ? <QueryErrorView refetch={refetch} /> : <FullscreenSpinner />;
  if (!isPayUser(status)) {
    const start = { screen: "PaySignupStart", params: { status } };
    return (
      <EmptyState
        image={<TovoPayLogo width={96} />}
        title={t("Pay.Settings.NoWallet.Title")}
        description={t("Pay.Settings.NoWallet.Description")}
        ctaLabel={t("Pay.Signup.CTA")}
        onCtaPress={() => navigation.navigate("PaySignupFullScreen", start)}
      />
    );
  }
  return <Contents />;
}

function Contents() {
  const navigation = useTovoNavigation();
  const cards = usePaymentCards();
  const addresses = useWalletAddresses();
  const [isShown, setShown] = useState(false);
  const isAnswered = (cards.cards || cards.error) && (addresses.addresses || addresses.error);
  if (isAnswered && !isShown) setShown(true);
  // What comes late would push the buttons below it from under a finger.
  if (!isShown) return <FullscreenSpinner />;
  return (
    <>
      <Text variant="subtitle" accessibilityRole="header">
        {t("Pay.Settings.Cards")}
      </Text>
      <PaymentCardList {...cards} />
      <Button
        variant="secondary"
        text={t("Pay.AddPaymentCard.Title")}
        onPress={() => navigation.navigate("PayAddPaymentCardV2")}
      />
      <Text variant="subtitle" accessibilityRole="header" marginTop="space-16">
        {t("Pay.Settings.Addresses")}
      </Text>
      <ManagedAddressList {...addresses} />
      <Button
        variant="secondary"
        text={t("BuyerAddress.AddAddress")}
        onPress={() => navigation.navigate("AddShippingAddress")}
      />
    </>
  );
}
