import type { PaymentCardBrand } from "@app/schema";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { CardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { formatCardBrand } from "@/features/pay/cards/formatCardBrand";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { MetallicBackground } from "./MetallicBackground";
import { baseColors, CARD_BORDER_RADIUS, CARD_HEIGHT, CARD_WIDTH, cardLook } from "./payCardLook";
import { usePressProgress } from "./usePressProgress";

interface Props {
  id: string;
  card: { brand?: PaymentCardBrand | null; lastDigits?: string | null };
  /** Fits where a card is one thing among others. */
  isSmall?: boolean;
  onPress?: () => void;
}

/** A saved card in small, to press. */
export function PaymentCard({ id, card: { brand, lastDigits }, isSmall = false, onPress }: Props) {
  const look = cardLook(brand);
  const name = formatCardBrand(brand) ?? t("Pay.Settings.Card");
  const { progress, ...press } = usePressProgress();
  const highlightStyle = useAnimatedStyle(() => ({ opacity: progress.get() * 0.2 }));
  const scale = (isSmall ? 240 : 300) / CARD_WIDTH;
  const color = look.type === "dark" ? "text-fixed-light" : "text-fixed-dark";

  return (
    <Touchable
      testID={id}
      feedback="none"
      accessibilityRole={onPress ? "button" : "image"}
      accessibilityLabel={t("Pay.Settings.CardA11yLabel", { brand: name, lastDigits })}
      onPress={onPress}
      {...press}
    >
      <Box
        overflow="hidden"
        justifyContent="space-between"
        padding="space-16"
        backgroundColor={baseColors[look.type]}
        style={{
          width: CARD_WIDTH * scale,
          height: CARD_HEIGHT * scale,
          borderRadius: CARD_BORDER_RADIUS * scale,
        }}
      >
        <MetallicBackground {...look} scale={scale} />
        <Text variant="bodyTitleSmall" color={color} maxFontSizeMultiplier={1.1} numberOfLines={1}>
          {name}
        </Text>
        <HStack alignItems="center" justifyContent="space-between">
          <Text variant="bodyTitleSmall" color={color} maxFontSizeMultiplier={1.1}>
            •••• {lastDigits}
          </Text>
          <CardBrandLogo brand={brand} size={40} />
        </HStack>
        <Animated.View style={[StyleSheet.absoluteFill, styles.highlight, highlightStyle]} />
      </Box>
    </Touchable>
  );
}

const styles = StyleSheet.create({ highlight: { backgroundColor: "#FFFFFF", pointerEvents: "none" } });
