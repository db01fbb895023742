import { Box, FastImage, Icon, Text } from "@app/minis-sdk";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { resizeImage } from "../../basics/resizeImage";

interface CollageProps {
  /** Addresses. */
  images: readonly string[];
  /** The side of the square in points. */
  size: number;
}

/** The columns from left to right, each with the places of its pictures from top to bottom. */
const layouts = [[[0]], [[0]], [[0], [1]], [[0], [1, 2]]] as const;
const fullLayout = [
  [0, 1],
  [2, 3],
] as const;

/** Up to four pictures in a square. In place of the fourth stands how many more there are. */
export function Collage({ images, size }: CollageProps) {
  const columns = layouts[images.length] ?? fullLayout;
  const half = size / 2 - 1;
  const width = columns.length > 1 ? half : size;
  return (
    <Box
      width={size}
      height={size}
      flexDirection="row"
      justifyContent="space-between"
      borderRadius="m"
      overflow="hidden"
    >
      {columns.map((places) => (
        <Box key={places[0]} justifyContent="space-between">
          {places.map((place) =>
            place === 3 && images.length > 4 ? (
              <Box
                key={place}
                width={half}
                height={half}
                alignItems="center"
                justifyContent="center"
                backgroundColor="backgrounds-subdued"
              >
                <Text variant="caption" color="foregrounds-regular">
                  +{images.length - 3}
                </Text>
              </Box>
            ) : (
              <CollageImage
                key={place}
                uri={images[place]}
                width={width}
                height={places.length > 1 ? half : size}
                isSingle={columns.length === 1}
              />
            ),
          )}
        </Box>
      ))}
    </Box>
  );
}

interface CollageImageProps {
  uri?: string;
  width: number;
  height: number;
  isSingle: boolean;
}

function CollageImage({ uri, width, height, isSingle }: CollageImageProps) {
  const [failedUri, setFailedUri] = useState<string>();
  return (
    <Box
      width={width}
      height={height}
      alignItems="center"
      justifyContent="center"
      backgroundColor="image-tint-light"
    >
      {(!uri || uri === failedUri) && (
        <Icon name="no-image" size={isSingle ? "s" : "xs"} color="foregrounds-subdued" />
      )}
      {!!uri && (
        // One that failed stays: it tries again once the phone is connected.
        <FastImage
          testID="collage-image"
          source={{ uri: resizeImage(uri, Math.max(width, height)) }}
          style={StyleSheet.absoluteFill}
          onLoad={() => setFailedUri(undefined)}
          onError={() => setFailedUri(uri)}
        />
      )}
      <Box backgroundColor="product-image-overlay" style={StyleSheet.absoluteFill} />
    </Box>
  );
}
