/*
 * Lays a tinted layer over the backdrop and puts the children above both, within the safe area.
 */
import { SafeAreaView } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { BACKDROP } from "../look";

interface Props {
  backgroundColor: string;
  /** Default 0.5. */
  opacity?: number;
  children: ReactNode;
}

/** Fills the screen with a colour, and fades to the next one. */
export function ProductRouletteBackground({ backgroundColor, opacity = 0.5, children }: Props) {
  // The dependency makes the style run again for a new colour, and `withTiming` then fades from
  // the one that is shown.
  const color = useAnimatedStyle(
    () => ({ backgroundColor: withTiming(backgroundColor, { duration: 400 }) }),
    [backgroundColor],
  );
  // The opacity is the tint's alone: at 0.5 it mixes evenly with the backdrop, while the children
  // stay solid.
  return (
    <View style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }, color]} />
      <SafeAreaView style={styles.content}>{children}</SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: BACKDROP },
  content: { flex: 1, alignItems: "center", justifyContent: "center" },
});
