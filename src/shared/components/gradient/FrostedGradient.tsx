import { BlurView } from "expo-blur";
import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { Box } from "@/shared/components/box/Box";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Masked } from "./Masked";

interface Props {
  /** Default "light". */
  tint?: "light" | "dark";
  /** Of the blur; default 20. */
  intensity?: number;
  /** Lies over the blur; default "bg-fill". */
  veil?: ColorToken;
  /** The gradient. */
  children: ReactNode;
}

/** Fills its parent. iOS frosts what scrolls behind it, as far as the gradient covers it; others draw the gradient. */
export function FrostedGradient({ tint = "light", intensity = 20, veil = "bg-fill", children }: Props) {
  if (Platform.OS !== "ios") return children;
  return (
    <Masked
      testID="HeaderGradient"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      maskElement={<View style={StyleSheet.absoluteFill}>{children}</View>}
    >
      <BlurView tint={tint} intensity={intensity} style={StyleSheet.absoluteFill} />
      <Box backgroundColor={veil} opacity={0.8} style={StyleSheet.absoluteFill} />
    </Masked>
  );
}
