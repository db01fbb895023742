import type { PaymentCardBrand } from "@app/schema";
import { memo } from "react";
import { type LayoutChangeEvent, Pressable, StyleSheet } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { formatCardBrand } from "@/features/pay/cards/formatCardBrand";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Text } from "@/shared/components/text/Text";
import { MaskedMetallic } from "./MaskedMetallic";
import { MetallicBackground } from "./MetallicBackground";
import {
  baseColors,
  CARD_BORDER_RADIUS,
  CARD_HEIGHT,
  CARD_WIDTH,
  cardLook,
  LIGHTING_WIDTH,
  METALLIC_HEIGHT,
  metallicShadeColors,
  TOUCHED_SCALE,
} from "./payCardLook";
import { useNewlyAddedCardAnimatedStyle } from "./useNewlyAddedCardAnimatedStyle";
import { usePressProgress } from "./usePressProgress";

interface Props {
  id?: string;
  brand: PaymentCardBrand | null | undefined;
  lastDigits: string | null | undefined;
  /** The drawn width in parts of the card's own. Default 1. */
  scale?: number;
  onPress?: () => void;
}

/** One of the wallet's cards, in metal: it gives way under the finger, and light runs over it. */
export const PayCard = memo(function PayCard({ id, brand, lastDigits, scale = 1, onPress }: Props) {
  const look = cardLook(brand);
  const name = formatCardBrand(brand) ?? t("Pay.Settings.Card");
  const { progress, ...press } = usePressProgress();
  const arrivalStyle = useNewlyAddedCardAnimatedStyle(id);

  const nameWidth = useSharedValue(0);
  const digitsWidth = useSharedValue(0);
  const contentWidth = useSharedValue(0);
  const measure = (label: typeof nameWidth) => (event: LayoutChangeEvent) => {
    label.set(event.nativeEvent.layout.width);
    contentWidth.set(Math.max(nameWidth.get(), digitsWidth.get()));
  };

  const cardStyle = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1, TOUCHED_SCALE], "clamp") }],
  }));
  const lightingStyle = useAnimatedStyle(() => {
    const end = scale * (CARD_WIDTH - LIGHTING_WIDTH);
    return { transform: [{ translateX: interpolate(progress.get(), [0, 1], [0, end], "clamp") }] };
  }, [scale]);

  const letters = (text: string, size: number, label: typeof nameWidth) => (
    <Text
      variant="bodyTitleLarge"
      numberOfLines={1}
      maxFontSizeMultiplier={1}
      onLayout={measure(label)}
      style={{
        alignSelf: "flex-start",
        // On phones only the shape counts.
        color: metallicShadeColors[look.type].highlight,
        fontSize: size * scale,
        lineHeight: size * 1.3 * scale,
      }}
    >
      {text}
    </Text>
  );

  return (
    <Animated.View style={arrivalStyle}>
      <Animated.View style={cardStyle}>
        <Pressable
          accessible
          accessibilityRole={onPress ? "button" : "image"}
          accessibilityLabel={t("Pay.Settings.CardA11yLabel", { brand: name, lastDigits })}
          onPress={onPress}
          {...press}
        >
          <Box
            overflow="hidden"
            backgroundColor={baseColors[look.type]}
            style={{
              width: CARD_WIDTH * scale,
              height: CARD_HEIGHT * scale,
              borderRadius: CARD_BORDER_RADIUS * scale,
            }}
          >
            <MetallicBackground {...look} scale={scale} />
            <Animated.View style={[styles.lighting, { width: LIGHTING_WIDTH * scale }, lightingStyle]}>
              <LinearGradient
                colors={["#FFF0", "#FFFFFF2E", "#FFF0"]}
                locations={[0.3, 0.5, 0.7]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
            <Box
              style={[
                styles.letters,
                { left: 24 * scale, right: 24 * scale, bottom: 20 * scale, height: METALLIC_HEIGHT * scale },
              ]}
            >
              <MaskedMetallic
                type={look.type}
                scale={scale}
                animationProgress={progress}
                contentWidth={contentWidth}
                maskElement={
                  <Box flex={1} justifyContent="flex-end">
                    {letters(name, 22, nameWidth)}
                    {letters(`••••  ${lastDigits ?? ""}`, 17, digitsWidth)}
                  </Box>
                }
              />
            </Box>
          </Box>
        </Pressable>
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  lighting: { position: "absolute", top: 0, bottom: 0, left: 0 },
  letters: { position: "absolute" },
});
