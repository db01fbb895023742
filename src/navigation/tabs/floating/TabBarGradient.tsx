import { colord } from "colord";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { DEFAULT_CURRENT_PAGE_CONTEXT, useCurrentPageData } from "@/core/currentPage/context";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTheme } from "@/shared/components/theme/theme";

const UNSET = DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value;

/** Lets the page fade out, in its own colour, behind what floats over its end. */
export function TabBarGradient({ height }: { height: number }) {
  const { colors } = useTheme();
  const { bottomTabBarColor } = useCurrentPageData();
  const [pageColor, setPageColor] = useState(UNSET);
  useAnimatedReaction(
    () => bottomTabBarColor.get(),
    (color, before) => color !== before && scheduleOnRN(setPageColor, color),
  );
  const color = colord(pageColor === UNSET ? colors["bg-fill"] : pageColor);
  const stops = [0, 0.85, 1].map((opacity) => color.alpha(opacity).toRgbString());
  return <LinearGradient colors={stops} style={[styles.gradient, { height }]} />;
}

const styles = StyleSheet.create({
  gradient: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "none" },
});
