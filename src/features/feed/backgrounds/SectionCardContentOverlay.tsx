import { Platform, StyleSheet } from "react-native";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { hasIntroAnimation } from "@/features/feed/vocabulary/displayOptions";
import { Box } from "@/shared/components/box/Box";
import { BlurOverlay } from "@/shared/components/glass/BlurOverlay";
import { AnimatedOverlay } from "./AnimatedOverlay";
import { SectionCardGradientOverlay } from "./SectionCardGradientOverlay";

interface SectionCardContentOverlayProps {
  displayHints?: SectionDisplayHints | null;
  useAnimation?: boolean;
}

const blursPictures = Platform.OS === "ios";

/** Sets a card's contents off from its picture. */
export function SectionCardContentOverlay({ displayHints, useAnimation }: SectionCardContentOverlayProps) {
  const { wordmark, dominantCoverColor, overlayColor } = displayHints ?? {};
  const hasIntro = hasIntroAnimation(displayHints);
  const hasOverlayContent = hasIntro || !!wordmark || !!dominantCoverColor;

  if (useAnimation && hasOverlayContent) {
    return (
      <AnimatedOverlay
        supportsIntro={hasIntro && !!wordmark?.url}
        scrimStyle={[StyleSheet.absoluteFill, { backgroundColor: overlayColor ?? undefined }]}
        backgroundColor={blursPictures ? undefined : (dominantCoverColor ?? overlayColor ?? undefined)}
      >
        {blursPictures && (
          <Box testID="blur-view" style={StyleSheet.absoluteFill}>
            <BlurOverlay isBlurred />
          </Box>
        )}
      </AnimatedOverlay>
    );
  }
  return (
    <SectionCardGradientOverlay
      gradientDirection={hasOverlayContent ? "verticalWrapped" : "verticalTopDown"}
      dominantColor={dominantCoverColor}
      overlayColor={overlayColor}
    />
  );
}
