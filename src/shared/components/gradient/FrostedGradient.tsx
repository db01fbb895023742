import PlatformMaskedView from "@react-native-masked-view/masked-view";
import { BlurView } from "expo-blur";
import type { ComponentType, ReactElement, ReactNode } from "react";
import { Platform, StyleSheet, View, type ViewProps } from "react-native";
import { Box } from "@/shared/components/box/Box";
import type { ColorToken } from "@/shared/components/theme/theme";

// Its own types need names that React Native no longer has.
const MaskedView = PlatformMaskedView as unknown as ComponentType<ViewProps & { maskElement: ReactElement }>;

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
    <MaskedView
      testID="HeaderGradient"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      maskElement={<View style={StyleSheet.absoluteFill}>{children}</View>}
    >
      <BlurView tint={tint} intensity={intensity} style={StyleSheet.absoluteFill} />
      <Box backgroundColor={veil} opacity={0.8} style={StyleSheet.absoluteFill} />
    </MaskedView>
  );
}
