/*
 * Draws a card of fixed width with a square picture, a divider and a title that is cut to one
 * line. Without a uri, or with an empty one, the picture box gets no source but the same measures.
 */
import { Box, Divider, Text } from "@app/minis-sdk";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";

interface ImageCardProps {
  uri?: string;
  title: string;
}

/**
 * The picture is asked for at this size too.
 */
const WIDTH = 120;

/** What was chosen for a part of a bundle. */
export const ImageCard = ({ uri, title }: ImageCardProps) => (
  <Box
    width={WIDTH}
    overflow="hidden"
    borderRadius="s100"
    borderWidth={1}
    borderColor="borders-regular"
    backgroundColor="backgrounds-regular"
  >
    <ImageBox
      source={uri ? { uri: resizeImage(uri, WIDTH) } : undefined}
      placeholderSpinner={false}
      width="100%"
      aspectRatio={1}
    />
    <Divider variant="list_divider" backgroundColor="borders-regular" />
    <Text variant="bodyTitleSmall" numberOfLines={1} ellipsizeMode="tail" margin="xs">
      {title}
    </Text>
  </Box>
);
