import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Icon } from "@/shared/components/icons/Icon";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CardBrandLogo, hasCardBrandLogo } from "./CardBrandLogo";
import { formatCardBrand } from "./formatCardBrand";
import type { PayPaymentCardsQuery } from "./paymentCardList.generated";
import type { usePaymentCards } from "./usePaymentCards";

/** The cards in the user's wallet; a press opens one. */
export function PaymentCardList({ cards, error, refetch }: ReturnType<typeof usePaymentCards>) {
  if (!cards) {
    return error ? (
      <QueryErrorView refetch={refetch} />
    ) : (
      <PlaceholderBox height={56} borderRadius="radius-12" />
    );
  }
  if (!cards.length) return <Text color="text-secondary">{t("Pay.Settings.NoCards")}</Text>;
  return (
    <Box>
      {cards.map((card) => (
        <CardRow key={card.id} {...card} />
      ))}
    </Box>
  );
}

type Card = NonNullable<PayPaymentCardsQuery["payPaymentCards"]>["nodes"][number];

const LOGO_SIZE = 46;

function CardRow({ id, paymentCard }: Card) {
  const { navigate } = useTovoNavigation();
  const { isAccessibleFontScale, flexDirection } = useTextScaleSettings();
  const brand = formatCardBrand(paymentCard?.brand) ?? t("Pay.Settings.Card");
  const lastDigits = paymentCard?.lastDigits ?? "";
  return (
    <Touchable
      isListItem
      accessibilityRole="button"
      accessibilityLabel={t("Pay.Settings.CardA11yLabel", { brand, lastDigits })}
      onPress={() => navigate("PayPaymentCard", { cardId: id })}
    >
      <Box flexDirection="row" alignItems="center" gap="space-12" paddingVertical="space-4" minHeight={56}>
        <Box width={LOGO_SIZE} alignItems="center">
          {hasCardBrandLogo(paymentCard?.brand) ? (
            <CardBrandLogo brand={paymentCard.brand} size={LOGO_SIZE} />
          ) : (
            <Icon name="credit-card" size="xl" color="text-secondary" />
          )}
        </Box>
        <Box flex={1} flexDirection={flexDirection}>
          <Text flex={isAccessibleFontScale ? undefined : 1}>{brand}</Text>
          <Text color="text-secondary">•••• {lastDigits}</Text>
        </Box>
        <Icon name="bold-right-chevron" size="xl" color="text-secondary" />
      </Box>
    </Touchable>
  );
}
