import type { ReactElement } from "react";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Masked } from "@/shared/components/gradient/Masked";
import {
  type CardType,
  METALLIC_HEIGHT,
  METALLIC_WIDTH,
  metallicShadeColors,
  sheenOffset,
} from "./payCardLook";

interface Props {
  /** From 0 at rest to 1 pressed. */
  animationProgress: SharedValue<number>;
  /** Of the widest of the letters that the sheen shows behind. 0 until it is measured. */
  contentWidth: number | SharedValue<number>;
  maskElement: ReactElement;
  /** Default 1. */
  scale?: number;
  type: CardType;
}

const SHADES = ["#0000", "#000", "#0000", "#000A", "#0000", "#000", "#0000"];

/** Letters of polished metal: the light in them slides while the card is pressed. */
export function MaskedMetallic({ animationProgress, contentWidth, maskElement, scale = 1, type }: Props) {
  const { highlight, shadowOpacity } = metallicShadeColors[type];
  const size = { width: METALLIC_WIDTH * scale, height: METALLIC_HEIGHT * scale };
  const style = useAnimatedStyle(() => {
    const width = typeof contentWidth === "number" ? contentWidth : contentWidth.get();
    return { transform: [{ translateX: sheenOffset(animationProgress.get(), width, scale) }] };
  }, [contentWidth, scale]);
  return (
    <Masked maskElement={maskElement} style={StyleSheet.absoluteFill}>
      <Animated.View style={[size, { backgroundColor: highlight }, style]}>
        <LinearGradient
          colors={SHADES}
          start={{ x: 0, y: 0.4 }}
          end={{ x: 1, y: 0.6 }}
          style={[size, { opacity: shadowOpacity }]}
        />
      </Animated.View>
    </Masked>
  );
}
