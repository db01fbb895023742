import { BlurView } from "expo-blur";
import { Platform, StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";

/** Fills its parent behind an icon that floats over pictures. */
export function FloatingIconButtonBackground() {
  const { buttonVariants } = useTheme();
  return (
    <>
      {Platform.OS === "ios" && <BlurView intensity={20} tint="dark" style={StyleSheet.absoluteFill} />}
      <Box style={StyleSheet.absoluteFill} backgroundColor={buttonVariants.blurred.backgroundColor} />
    </>
  );
}
