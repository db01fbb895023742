import { BlurView } from "@app/minis-legacy-sdk";
import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface Props extends Pick<ComponentProps<typeof BlurView>, "blurType" | "blurAmount"> {
  /** Beside the blur. */
  tint?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pane over a picture. Only iOS blurs what lies behind it. */
export const Glass = ({ blurType, blurAmount, tint, style, children }: Props) => (
  <View style={[styles.pane, style]}>
    <BlurView {...{ blurType, blurAmount }} style={StyleSheet.absoluteFill} />
    {tint && <View style={[StyleSheet.absoluteFill, { backgroundColor: tint }]} />}
    {children}
  </View>
);

const styles = StyleSheet.create({ pane: { overflow: "hidden" } });
