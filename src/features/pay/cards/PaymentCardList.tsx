import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { CardBrandLogo } from "./CardBrandLogo";
import { formatCardBrand } from "./formatCardBrand";
import { PayPaymentCardsDocument } from "./paymentCardList.generated";

/** The cards in the user's wallet. */
export function PaymentCardList() {
  const { data, error, refetch } = useQuery(PayPaymentCardsDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventId: "pay_payment_card_updated",
    observer: () => void refetch().catch(() => undefined),
  });
  if (!data) {
    return error ? (
      <QueryErrorView refetch={refetch} />
    ) : (
      <PlaceholderBox height={56} borderRadius="radius-12" />
    );
  }
  const cards = data.payPaymentCards?.nodes ?? [];
  if (!cards.length) return <Text color="text-secondary">{t("Pay.Settings.NoCards")}</Text>;
  return cards.map(({ id, paymentCard }) => {
    const brand = formatCardBrand(paymentCard?.brand) ?? t("Pay.Settings.Card");
    const lastDigits = paymentCard?.lastDigits ?? "";
    return (
      <Box
        key={id}
        accessible
        accessibilityLabel={t("Pay.Settings.CardA11yLabel", { brand, lastDigits })}
        flexDirection="row"
        alignItems="center"
        gap="space-12"
        minHeight={48}
      >
        <CardBrandLogo brand={paymentCard?.brand} />
        <Text flex={1}>{brand}</Text>
        <Text color="text-secondary">···· {lastDigits}</Text>
      </Box>
    );
  });
}
