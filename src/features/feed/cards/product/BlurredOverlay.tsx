import { Platform, StyleSheet } from "react-native";
import { DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO } from "@/features/feed/product-card/defaults";
import { Box } from "@/shared/components/box/Box";
import { AnimatedBlurView } from "@/shared/components/glass/BlurOverlay";
import { Icon } from "@/shared/components/icons/Icon";

/** Covers the picture of a product that the user has hidden or reported. */
export const BlurredOverlay = () => (
  <Box
    testID="blurred-overlay"
    position="absolute"
    top={0}
    left={0}
    right={0}
    zIndex={2}
    aspectRatio={DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-12"
    overflow="hidden"
    pointerEvents="none"
    backgroundColor="bg-overlay-fixed-dark-20"
  >
    {Platform.OS === "android" ? (
      // Blurs only what is inside a view, never what lies under it.
      <Box
        testID="blur-overlay-android"
        backgroundColor="bg-fill-fixed-dark"
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <AnimatedBlurView
        testID="blurred-overlay-ios"
        tint="light"
        intensity={20}
        style={StyleSheet.absoluteFill}
      />
    )}
    <Box>
      <Icon name="hide" size="xl" color="text-fixed-light" />
    </Box>
  </Box>
);
