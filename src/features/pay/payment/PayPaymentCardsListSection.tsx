import { useEffect, useState } from "react";
import { LayoutAnimation } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { ANIMATION_DURATION_SHORT } from "@/core/theme/motion";
import { CardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import {
  formatCard,
  getInstallmentsUnsupportedPaymentCardMessage,
} from "@/features/pay/plan/installmentCards";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CONTENT_DISABLED_OPACITY } from "./Disclaimer";
import type { InstallmentCard } from "./useGetInstallmentPayment";

interface Props {
  payPaymentCards: readonly InstallmentCard[];
  supportedCards: readonly InstallmentCard[];
  selectedCardId: string | undefined;
  onPaymentCardSelect: (cardId: string) => void;
  onAddPaymentCardPress: () => void;
  showCardsListPlaceholder: boolean;
  isInterestBearing: boolean;
  country: string | null | undefined;
  disabled: boolean;
}

/** The card that pays. A press on it shows the others. */
export function PayPaymentCardsListSection({ showCardsListPlaceholder, ...props }: Props) {
  return (
    <Box>
      <Text variant="subtitle" accessibilityRole="header" marginBottom="space-8">
        {t("Pay.InstallmentsCards.Title")}
      </Text>
      {showCardsListPlaceholder ? <CardsListPlaceholder /> : <Cards {...props} />}
    </Box>
  );
}

function Cards({
  payPaymentCards,
  supportedCards,
  selectedCardId,
  onPaymentCardSelect,
  onAddPaymentCardPress,
  isInterestBearing,
  country,
  disabled,
}: Omit<Props, "showCardsListPlaceholder">) {
  const selected = supportedCards.find(({ id }) => id === selectedCardId);
  const [isExpanded, setExpanded] = useState(!selected);
  // The open list shows by itself which one it is.
  const shown = isExpanded ? undefined : selected;
  const label = shown ? formatCard(shown) : t("Pay.InstallmentsCards.Choose");
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!isExpanded);
  };
  return (
    <Box opacity={disabled ? CONTENT_DISABLED_OPACITY : 1} pointerEvents={disabled ? "none" : "auto"}>
      {payPaymentCards.length > 0 ? (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={label}
          accessibilityHint={t(`Pay.InstallmentsCards.${isExpanded ? "Hide" : "Show"}`)}
          accessibilityState={{ expanded: isExpanded, disabled }}
          disabled={disabled}
          onPress={toggle}
        >
          <HStack alignItems="center" gap="space-12" minHeight={48}>
            {shown && <CardBrandLogo brand={shown.brand} size={40} />}
            <Text variant="bodyLarge" flex={1}>
              {label}
            </Text>
            <Chevron isExpanded={isExpanded} />
          </HStack>
        </Touchable>
      ) : (
        <Text color="text-secondary">{t("Pay.InstallmentsCards.None")}</Text>
      )}
      {isExpanded &&
        payPaymentCards.map((card) => (
          <PaymentCardRow
            key={card.id}
            card={card}
            isSelected={card === selected}
            disabled={disabled || !supportedCards.includes(card)}
            onPress={() => {
              onPaymentCardSelect(card.id);
              toggle();
            }}
          />
        ))}
      {(isExpanded || !selected) && (
        <>
          {supportedCards.length < payPaymentCards.length && (
            <InstallmentsUnsupportedPaymentCardMessage
              message={getInstallmentsUnsupportedPaymentCardMessage(
                payPaymentCards,
                isInterestBearing,
                country ?? undefined,
              )}
            />
          )}
          <TextButton
            textVariant="bodyTitleSmall"
            textPaddingHorizontal="space-0"
            disabled={disabled}
            onPress={onAddPaymentCardPress}
            fullWidth={false}
          >
            {t("Pay.InstallmentsCards.Add")}
          </TextButton>
        </>
      )}
    </Box>
  );
}

function Chevron({ isExpanded }: { isExpanded: boolean }) {
  const expansion = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => {
    expansion.set(withTiming(isExpanded ? 1 : 0, { duration: ANIMATION_DURATION_SHORT }));
  }, [isExpanded, expansion]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${expansion.get() * 180}deg` }] }));
  return (
    <ReanimatedBox style={style}>
      <Icon name="bold-down-chevron" size="m" color="text-tertiary" />
    </ReanimatedBox>
  );
}

interface RowProps {
  card: InstallmentCard;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

const PaymentCardRow = ({ card, isSelected, disabled, onPress }: RowProps) => (
  <SelectorRow
    label={formatCard(card)}
    leftElement={<CardBrandLogo brand={card.brand} size={40} />}
    selected={isSelected}
    disabled={disabled}
    onPress={onPress}
  />
);

const InstallmentsUnsupportedPaymentCardMessage = ({ message }: { message: string }) => (
  <Text variant="caption" color="text-secondary" paddingVertical="space-8">
    {message}
  </Text>
);

const CardsListPlaceholder = () => (
  <Box testID="cards-list-placeholder" gap="space-16" paddingVertical="space-12">
    {["a", "b", "c"].map((row) => (
      <HStack key={row} alignItems="center" gap="space-12">
        <PlaceholderBox width={24} height={24} borderRadius="radius-max" />
        <PlaceholderBox width={36} height={23} borderRadius="radius-4" />
        <PlaceholderBox width={72} height={23} borderRadius="radius-4" />
      </HStack>
    ))}
  </Box>
);
