import { Box, FastImageBox, Touchable } from "@app/minis-legacy-sdk";
import { VideoName } from "./VideoName";

interface Props {
  posterUrl?: string | null;
  index: number;
  onPress: (index: number) => void;
  /** How often it was seen. */
  title?: string;
  tileWidth: number;
}

const ASPECT_RATIO = 0.5625;

export const VideoPreview = ({ posterUrl, index, onPress, title, tileWidth }: Props) => (
  <Touchable accessibilityRole="button" accessibilityLabel="Video preview" onPress={() => onPress(index)}>
    <Box width={tileWidth} height={tileWidth / ASPECT_RATIO} backgroundColor="backgrounds-subdued">
      {posterUrl && (
        <FastImageBox
          source={{ uri: posterUrl }}
          accessibilityLabel="Video thumbnail"
          width={tileWidth}
          aspectRatio={ASPECT_RATIO}
        />
      )}
      {title && <VideoName title={title} />}
    </Box>
  </Touchable>
);
