import {
  SECTION_WORDMARK_OVERLAY_COMPACT_HEIGHT,
  SECTION_WORDMARK_OVERLAY_HEIGHT,
  SECTION_WORDMARK_OVERLAY_WIDTH,
} from "@/features/feed/sizes/sectionLayout";
import { FastImage } from "@/shared/components/images/FastImage";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { getScaledReducedImageUrl, isSvgImage } from "@/shared/components/images/imageUrls";
import { Text } from "@/shared/components/text/Text";

interface Props {
  image?: ImageRecord | null;
  /** Where there is no picture. */
  title?: string;
  compactHeight?: boolean;
  color?: string;
}

const WIDTH = SECTION_WORDMARK_OVERLAY_WIDTH - 2 * 64;

/** Whose section it is, written large over its card. */
export function WordmarkOverlay({ image, title, compactHeight = false, color }: Props) {
  const height = compactHeight ? SECTION_WORDMARK_OVERLAY_COMPACT_HEIGHT : SECTION_WORDMARK_OVERLAY_HEIGHT;
  const url = image?.url;
  if (!url) {
    return title ? (
      <Text
        variant="heroNormal"
        color="text-fixed-light"
        style={color ? { color } : undefined}
        textAlign="center"
        paddingHorizontal="screen-margin"
        android_hyphenationFrequency="normal"
        testID="text-wordmark"
      >
        {title}
      </Text>
    ) : null;
  }
  // Drawn as a picture, so that no script in it runs.
  if (isSvgImage(url)) {
    return (
      <FastImage
        source={{ uri: url }}
        resizeMode="contain"
        style={{ width: WIDTH, height, alignSelf: "center" }}
        testID="svg-wordmark"
      />
    );
  }
  return (
    <FastImageWithCachedPreview
      source={{ uri: getScaledReducedImageUrl(url, WIDTH) }}
      resizeMode="contain"
      style={{ width: WIDTH, aspectRatio: WIDTH / height, alignSelf: "center" }}
      disableLargeImageWarning
      disableSmallImageWarning
      testID="image-wordmark"
    />
  );
}
