import type { MoneyV2 } from "@app/schema";
import { type ReactNode, useMemo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from "react-native-svg";
import { humanReadableMonth } from "@/core/format/dates";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { formatMoneyV2 } from "@/core/money";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";
import type { RadiusToken } from "@/shared/components/theme/theme";

export const CARD_WIDTH = 310;
export const CARD_HEIGHT = 200;
export const CARD_RATIO = CARD_HEIGHT / CARD_WIDTH;
export const CARD_BORDER_RADIUS = "radius-8" satisfies RadiusToken;

interface Props {
  balance?: MoneyV2;
  /** Of who it belongs to. */
  name: string;
  lastDigits?: string;
  expiryMonth?: number;
  expiryYear?: number;
  width?: number;
  height?: number;
  borderRadius?: RadiusToken;
  style?: StyleProp<ViewStyle>;
}

/** A card that exists only in the app, with what it holds or how long it is good. */
export function VirtualPayCard({
  balance,
  name,
  lastDigits,
  expiryMonth,
  expiryYear,
  width = CARD_WIDTH,
  height = CARD_HEIGHT,
  borderRadius = CARD_BORDER_RADIUS,
  style,
}: Props) {
  const balanceOrExpiry = useMemo(() => {
    if (balance) return { title: t("Pay.PaymentCard.VirtualCard.Amount"), text: formatMoneyV2(balance) };
    if (!expiryMonth || !expiryYear) return undefined;
    const text = [expiryMonth, expiryYear].map((part) => String(part).padStart(2, "0")).join("/");
    return { title: t("Pay.PaymentCard.Expires"), text };
  }, [balance, expiryMonth, expiryYear]);

  return (
    <Box
      accessible
      accessibilityLabel={t("Pay.PaymentCard.VirtualCard.CardAccessibilityText", {
        lastDigits: lastDigits ?? "",
        expiryMonth: humanReadableMonth({ numericMonth: expiryMonth }),
        expiryYear: expiryYear ?? "",
        name,
      })}
      overflow="hidden"
      borderRadius={borderRadius}
      style={[{ width, height }, style]}
    >
      <VirtualCardArt />
      <PaymentCardDetails
        lastDigits={lastDigits}
        bottom={
          <>
            {balanceOrExpiry && (
              <Box marginRight="space-40">
                <PaymentCardTitle>{balanceOrExpiry.title}</PaymentCardTitle>
                <PaymentCardText>{balanceOrExpiry.text}</PaymentCardText>
              </Box>
            )}
            <Box flexShrink={1}>
              <PaymentCardTitle>
                {t(lastDigits ? "Pay.PaymentCard.CardholderName" : "Pay.PaymentCard.VirtualCard.For")}
              </PaymentCardTitle>
              <PaymentCardText>{name}</PaymentCardText>
            </Box>
          </>
        }
      />
    </Box>
  );
}

const HIDDEN = "••••";

/** What is written on a card: its number, and the `bottom` below that. */
export const PaymentCardDetails = ({ lastDigits, bottom }: { lastDigits?: string; bottom: ReactNode }) => (
  <Box
    flex={1}
    flexDirection="column-reverse"
    paddingBottom="space-16"
    paddingHorizontal="space-24"
    {...hideFromAccessibility(true)}
  >
    <Box flex={0.5} justifyContent="space-between" paddingBottom="space-8">
      <HStack alignItems="center">
        <PaymentCardText style={{ letterSpacing: 5 }}>
          {Array(lastDigits ? 3 : 4)
            .fill(HIDDEN)
            .join(" ")}
        </PaymentCardText>
        {!!lastDigits && (
          <PaymentCardText marginLeft="space-8" style={{ letterSpacing: 2 }}>
            {lastDigits}
          </PaymentCardText>
        )}
      </HStack>
      <HStack marginTop="space-16">{bottom}</HStack>
    </Box>
  </Box>
);

const onCard: TextProps = {
  color: "text-fixed-light",
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  maxFontSizeMultiplier: 1.1,
  accessible: false,
};

export const PaymentCardText = (props: TextProps) => <Text variant="bodyTitleLarge" {...onCard} {...props} />;

export const PaymentCardTitle = (props: TextProps) => (
  <Text variant="label" opacity={0.75} {...onCard} {...props} />
);

const VirtualCardArt = () => (
  <View style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 310 200" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id="virtual-card" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#7C5CFF" />
          <Stop offset="0.55" stopColor="#5433EB" />
          <Stop offset="1" stopColor="#2E1A8F" />
        </LinearGradient>
      </Defs>
      <Rect width={310} height={200} fill="url(#virtual-card)" />
      <Path d="M0 96C70 40 130 150 310 52V0H0Z" fill="#FFFFFF" fillOpacity={0.08} />
      <Circle cx={270} cy={36} r={64} fill="#FFFFFF" fillOpacity={0.07} />
    </Svg>
  </View>
);
