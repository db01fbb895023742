import { useState } from "react";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** The merchant's name, drawn where there is no picture or it doesn't load. */
  title: string;
  image?: ImageRecord | null;
  /** Of the name. */
  color?: string;
  // In points.
  maxWidth: number;
  maxHeight: number;
}

/** Whose page it is, as the merchant writes it. */
export function Wordmark({ title, image, color, maxWidth, maxHeight }: Props) {
  const [failed, setFailed] = useState<string>();
  if (image?.url && image.url !== failed) {
    const { width, height } = image;
    const ratio = width && height ? width / height : maxWidth / maxHeight;
    return (
      <FastImageBox
        accessible
        accessibilityRole="header"
        accessibilityLabel={title}
        source={{ uri: resizeImageForPixelRatio(image, maxWidth) }}
        resizeMode="contain"
        width={Math.min(maxWidth, maxHeight * ratio)}
        height={Math.min(maxHeight, maxWidth / ratio)}
        onError={() => setFailed(image.url)}
      />
    );
  }
  return (
    <Text
      variant="heroSmall"
      accessibilityRole="header"
      textAlign="center"
      numberOfLines={2}
      maxFontSizeMultiplier={1.3}
      style={[{ maxWidth }, color ? { color } : undefined]}
    >
      {title}
    </Text>
  );
}
