import { Box, Text } from "@app/minis-sdk";
import { memo } from "react";
import { TrimmedOutfitImage } from "../cutout/TrimmedOutfitImage";
import type { Outfit } from "../types";

/** Of the card's height. */
const FRAME_HEIGHT = 0.95;

interface Props {
  outfit: Outfit;
  width: number;
  height: number;
  onImageLoad?: () => void;
}

export const OutfitCard = memo(({ outfit: { imageUrl }, width, height, onImageLoad }: Props) => {
  if (!imageUrl) {
    return (
      <Box
        width={width}
        height={height}
        alignItems="center"
        justifyContent="center"
        borderRadius="l"
        backgroundColor="bg-fill-secondary"
      >
        <Text variant="bodySmall" color="text-tertiary">
          No outfit
        </Text>
      </Box>
    );
  }
  return (
    <Box height={height} justifyContent="center">
      <Box borderRadius="l" overflow="hidden">
        <TrimmedOutfitImage
          uri={imageUrl}
          onLoad={onImageLoad}
          width={width}
          height={height * FRAME_HEIGHT}
        />
      </Box>
    </Box>
  );
});
