import { SectionDisplayOption } from "@app/schema";
import { StyleSheet } from "react-native";
import { getBackgroundImage } from "@/features/feed/backgrounds/getBackgroundImage";
import { MediaBackground } from "@/features/feed/backgrounds/MediaBackground";
import { SectionCardContentOverlay } from "@/features/feed/backgrounds/SectionCardContentOverlay";
import { useSuperfeedEnabled } from "@/features/feed/backgrounds/useSuperfeedEnabled";
import { useSectionVideoControls } from "@/features/feed/context/useVideoControls";
import { BottomDecoration } from "@/features/feed/decorations/BottomDecoration";
import { isSnowy } from "@/features/feed/decorations/decorations";
import { TopDecoration } from "@/features/feed/decorations/TopDecoration";
import { useDecorationExists } from "@/features/feed/decorations/useDecorationExists";
import type { FeedSection } from "@/features/feed/types";
import { hasSectionDisplayOption } from "@/features/feed/vocabulary/displayOptions";
import { Box } from "@/shared/components/box/Box";
import { GradientBackground } from "@/shared/components/gradient/GradientBackground";
import { SnowflakeOverlay } from "@/shared/components/motion/SnowflakeOverlay";

interface Props {
  section: FeedSection;
  /** Of the card, in points, where it is fixed. */
  height?: number;
}

/** All that lies behind the contents of a section's card. */
export function SectionCardBackground({ section, height }: Props) {
  const { displayHints, backgroundVideo, backgroundImage } = section;
  const { stickyFeedEnabled } = useSuperfeedEnabled();
  const { videoMuted } = useSectionVideoControls();
  const { decorationType } = useDecorationExists(displayHints);
  const color = displayHints?.backgroundColorHsl;
  const isBlurred = hasSectionDisplayOption({ displayHints, option: SectionDisplayOption.BLURRED_MEDIA });

  return (
    <>
      {backgroundVideo || backgroundImage ? (
        <>
          <MediaBackground
            backgroundVideo={backgroundVideo}
            backgroundImage={getBackgroundImage({ hasBlurredOverlayDisplayHint: isBlurred, backgroundImage })}
            videoMuted={videoMuted}
            height={height}
            loadingBackgroundColor={displayHints?.dominantCoverColor ?? undefined}
          />
          <SectionCardContentOverlay displayHints={displayHints} useAnimation={stickyFeedEnabled} />
        </>
      ) : (
        color && (
          <Box borderRadius="radius-20" overflow="hidden" style={StyleSheet.absoluteFill}>
            <GradientBackground backgroundColor={color} overlay={LIGHT_FROM_ABOVE} />
          </Box>
        )
      )}
      {decorationType && (
        <Box borderRadius="radius-20" overflow="hidden" pointerEvents="none" style={StyleSheet.absoluteFill}>
          <TopDecoration decorationType={decorationType} />
          <BottomDecoration decorationType={decorationType} />
          {isSnowy(decorationType) && <SnowflakeOverlay />}
        </Box>
      )}
    </>
  );
}

const LIGHT_FROM_ABOVE = { colors: ["#ffffff26", "#ffffff00"], locations: [0, 0.6] };
