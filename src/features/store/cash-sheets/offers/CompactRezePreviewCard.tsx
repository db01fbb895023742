import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";
import { filterDefined } from "@/core/lib/defined";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  merchantName: string;
  productImages: readonly (ImageRecord | null)[];
  /** Of all cards: which picture each shows. */
  currentImageIndices: SharedValue<readonly number[]>;
  xPosition: number;
  /** Stands beneath the pictures. */
  badge?: ReactNode;
  /** Points. It fills its parent. */
  maxWidth: number;
  onPress: () => void;
}

const PICTURES = 3;

/** A store as a square of what it sells, one picture after the other. */
export function CompactRezePreviewCard({
  merchantName,
  productImages,
  currentImageIndices,
  xPosition,
  badge,
  maxWidth,
  onPress,
}: Props) {
  const [broken, setBroken] = useState<readonly string[]>([]);
  // Others step in for pictures that don't load.
  const images = filterDefined(productImages)
    .filter(({ url }) => !broken.includes(url))
    .slice(0, PICTURES);
  return (
    <Touchable feedback="opacity" onPress={onPress}>
      <Box gap="space-8" alignItems="center">
        <Box
          width="100%"
          aspectRatio={1}
          borderRadius="radius-16"
          overflow="hidden"
          backgroundColor="bg-fill-placeholder"
        >
          {images.map(({ url, thumbhash }, index) => (
            <FadingImage
              key={url}
              index={index}
              count={images.length}
              xPosition={xPosition}
              currentImageIndices={currentImageIndices}
            >
              <ProductImage
                uri={resizeImageUrlForPixelRatio(url, maxWidth)}
                thumbhash={thumbhash}
                imageAspectRatio={1}
                onError={() => setBroken((known) => [...known, url])}
              />
            </FadingImage>
          ))}
        </Box>
        <Box flexDirection="row">{badge}</Box>
        <Text variant="caption" numberOfLines={1}>
          {merchantName}
        </Text>
      </Box>
    </Touchable>
  );
}

interface LayerProps extends Pick<Props, "currentImageIndices" | "xPosition"> {
  index: number;
  /** Fewer pictures than turns come round sooner. */
  count: number;
  children: ReactNode;
}

function FadingImage({ index, count, xPosition, currentImageIndices, children }: LayerProps) {
  const fading = useAnimatedStyle(() => {
    const isShown = (currentImageIndices.get()[xPosition] ?? 0) % count === index;
    return { opacity: withTiming(isShown ? 1 : 0, { duration: 1000 }) };
  }, [count, index, xPosition]);
  return <ReanimatedBox style={[StyleSheet.absoluteFill, fading]}>{children}</ReanimatedBox>;
}
