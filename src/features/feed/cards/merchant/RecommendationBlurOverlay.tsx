import type { ReactNode } from "react";
import { Platform, StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { AndroidBlurView, BLUR_SUPPORTED } from "@/shared/components/glass/AndroidBlurView";
import { AnimatedBlurView } from "@/shared/components/glass/BlurOverlay";
import { Icon } from "@/shared/components/icons/Icon";

interface Props {
  isBlurred: boolean;
  children?: ReactNode;
}

/** Blurs what the user has hidden. Presses still reach it. */
export function RecommendationBlurOverlay({ isBlurred, children }: Props) {
  // Android blurs what is inside a view, never what lies under it.
  if (isBlurred && Platform.OS === "android") {
    return (
      <Box borderRadius="radius-12" overflow="hidden">
        <AndroidBlurView>
          {children}
          <Box
            testID="recommendation-blur-overlay-android"
            backgroundColor={BLUR_SUPPORTED ? "bg-overlay-fixed-dark-10" : "bg-fill-fixed-dark"}
            style={styles.layer}
          />
        </AndroidBlurView>
        <Box style={styles.layer}>
          <HideIcon />
        </Box>
      </Box>
    );
  }
  return (
    <>
      {children}
      {isBlurred && (
        <Box
          testID="recommendation-blur-overlay-ios"
          backgroundColor="bg-overlay-fixed-dark-20"
          borderRadius="radius-12"
          overflow="hidden"
          style={styles.layer}
        >
          <AnimatedBlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
          <HideIcon />
        </Box>
      )}
    </>
  );
}

const HideIcon = () => <Icon name="hide" size="xl" color="text-fixed-light" />;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
});
