import { Alignment, SectionDisplayOption } from "@app/schema";
import { StyleSheet } from "react-native";
import { useSuperfeedEnabled } from "@/features/feed/backgrounds/useSuperfeedEnabled";
import { WithZIndex } from "@/features/feed/backgrounds/WithZIndex";
import { useVideoControls, VideoControlsContext } from "@/features/feed/context/useVideoControls";
import { bottomDecorations, isSnowy } from "@/features/feed/decorations/decorations";
import { useDecorationExists } from "@/features/feed/decorations/useDecorationExists";
import { MEDIA_BG_MIN_HEIGHT } from "@/features/feed/sizes/sectionLayout";
import { StickyContentWrapper } from "@/features/feed/sticky/StickyContentWrapper";
import type { FeedSection } from "@/features/feed/types";
import { GiftOverlay } from "@/features/feed/underlays/GiftOverlay";
import { SectionCardReviews } from "@/features/feed/underlays/SectionCardReviews";
import { SectionUnderlay } from "@/features/feed/underlays/SectionUnderlay";
import { WordmarkOverlay } from "@/features/feed/underlays/WordmarkOverlay";
import { hasSectionDisplayOption } from "@/features/feed/vocabulary/displayOptions";
import { VStack } from "@/shared/components/layout/Stack";
import { SectionBody } from "./SectionBody";
import { SectionCardBackground } from "./SectionCardBackground";
import { SectionParts } from "./SectionParts";

interface Props {
  section: FeedSection;
  /** In points; without one it is as high as its contents. */
  height?: number;
}

const alignments = {
  [Alignment.START]: "flex-start",
  [Alignment.CENTER]: "center",
  [Alignment.END]: "flex-end",
} as const;

/** What lies on a section's card, from its background up. */
export function SectionCardContent({ section, height }: Props) {
  const { id, displayHints, underlay, backgroundImage, backgroundVideo } = section;
  const { contentZIndex, decorationType } = useDecorationExists(displayHints);
  const { stickyFeedEnabled } = useSuperfeedEnabled();
  const Parts = stickyFeedEnabled ? StickyContentWrapper : SectionParts;
  const videoControls = useVideoControls({ sectionId: id });
  const hasMedia = backgroundImage || backgroundVideo;
  const size = height === undefined ? { minHeight: hasMedia && MEDIA_BG_MIN_HEIGHT } : { height };
  const alignment = displayHints?.contentHints?.alignment;
  const isOnDecoration = !!decorationType && !!bottomDecorations[decorationType];
  const hasReviews = hasSectionDisplayOption({ displayHints, option: SectionDisplayOption.REVIEWS });

  return (
    <VideoControlsContext value={videoControls}>
      <VStack {...size}>
        <SectionCardBackground section={section} height={height} />
        <WithZIndex zIndex={contentZIndex}>
          <VStack {...size} borderRadius="radius-20" overflow="hidden" style={isOnDecoration && styles.above}>
            <VStack flexGrow={1} padding="card-padding">
              <Parts section={section}>
                <VStack
                  flexGrow={1}
                  gap="space-16"
                  justifyContent={(alignment && alignments[alignment]) ?? "center"}
                >
                  <WordmarkOverlay image={displayHints?.wordmark} compactHeight />
                  <SectionBody section={section} />
                  {hasReviews && <SectionCardReviews />}
                </VStack>
              </Parts>
            </VStack>
            {underlay && <SectionUnderlay underlay={underlay} />}
          </VStack>
        </WithZIndex>
        {isSnowy(decorationType) && <GiftOverlay />}
      </VStack>
    </VideoControlsContext>
  );
}

const styles = StyleSheet.create({
  // Texts can't be read on the decoration, which grows with the card's width.
  above: { paddingBottom: "17%" },
});
