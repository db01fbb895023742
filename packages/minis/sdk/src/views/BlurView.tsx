import { BlurView as PlatformBlurView } from "expo-blur";
import { Platform, StyleSheet, type ViewProps } from "react-native";
import { Box } from "./Box";

interface BlurViewProps extends ViewProps {
  /** Default "dark". */
  blurType?: "light" | "dark";
  /** From 0 to 100; default 10. */
  blurAmount?: number;
}

/** Blurs what lies behind it. Only iOS does; elsewhere it darkens. */
export function BlurView({ blurType = "dark", blurAmount = 10, style, ...props }: BlurViewProps) {
  if (Platform.OS !== "ios") return <Box {...props} style={[styles.dark, style]} />;
  return <PlatformBlurView tint={blurType} intensity={blurAmount} style={style} {...props} />;
}

const styles = StyleSheet.create({ dark: { flex: 1, backgroundColor: "rgba(0,0,0,0.5)" } });
