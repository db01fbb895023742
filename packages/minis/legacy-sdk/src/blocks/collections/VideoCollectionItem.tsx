/*
 * Lays a still picture over a muted, looping player in a card of fixed size, and hands the item to
 * onPress when pressed. Where films can't play there is no player, and the still stays with a play
 * icon on it. Where they can, the still goes for good once the card has first been active, and
 * from then on the player only pauses and resumes.
 */
import {
  Box,
  FastImageBox,
  Icon,
  PressableAnimated,
  useAccessibilitySettings,
  VideoPlayer,
} from "@app/minis-sdk";
import { memo, useState } from "react";
import { Platform, StyleSheet } from "react-native";
import { resizeImage } from "../../basics/resizeImage";

export interface VideoItem {
  video: { url: string };
  /** A shorter one for the row. */
  previewVideo?: { url: string } | null;
  /** Shows before the film does, and where it can't play. */
  fallbackImage: { url: string };
  /** The mini's own id of it. */
  externalId?: string | null;
}

interface Props {
  item: VideoItem;
  /** The one that is to play. */
  isActive: boolean;
  /** For screen readers. */
  label: string;
  onPress: (item: VideoItem) => void;
}

/**
 * The row adds its gap to this width to get the snapping step, so the card must be exactly this
 * wide.
 */
export const CARD_WIDTH = 162;
export const CARD_HEIGHT = 236;

/** A film without sound that opens the mini. */
export const VideoCollectionItem = memo(function VideoCollectionItem({
  item,
  isActive,
  label,
  onPress,
}: Props) {
  const { isReduceMotionEnabled } = useAccessibilitySettings();
  // The address of the full film decides, even for a card that has a preview.
  const canPlay = !isReduceMotionEnabled && Platform.OS !== "android" && !!item.video.url;
  const [hasBeenActive, setHasBeenActive] = useState(isActive);
  // Set during the render, so React renders again at once and an active card isn't painted with
  // the still over it. The condition stops the repetition. It never turns false again, so a paused
  // card isn't covered anew.
  if (isActive && !hasBeenActive) setHasBeenActive(true);

  // The card is taller than wide, so the larger number, 236, is given as the size. The same
  // picture is the poster of the player.
  const still = resizeImage(item.fallbackImage.url, CARD_HEIGHT);

  return (
    <PressableAnimated
      isListItem
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => onPress(item)}
    >
      <Box
        width={CARD_WIDTH}
        height={CARD_HEIGHT}
        borderRadius="m"
        overflow="hidden"
        backgroundColor="backgrounds-placeholder"
      >
        {canPlay && (
          <VideoPlayer
            source={{ uri: item.previewVideo?.url || item.video.url }}
            paused={!isActive}
            muted
            repeat
            resizeMode="cover"
            secondsAhead={5}
            poster={still}
            style={StyleSheet.absoluteFill}
          />
        )}
        {!(canPlay && hasBeenActive) && (
          <FastImageBox source={{ uri: still }} placeholderSpinner={false} style={StyleSheet.absoluteFill} />
        )}
        {!canPlay && (
          <Box position="absolute" left={0} right={0} bottom={0} padding="s">
            <Icon name="play" size="m" color="foregrounds-contrasting" />
          </Box>
        )}
      </Box>
    </PressableAnimated>
  );
});
