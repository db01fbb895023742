import { StyleSheet, useWindowDimensions } from "react-native";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { fadeOut } from "@/features/store/colors/useStoreBrandedGradiantProps";
import { pullToStretch } from "@/features/store/media/pullToStretch";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";

const HERO_IMAGE_ASPECT_RATIO = 171 / 131;

interface Props {
  image: ImageRecord;
  /** Of the list that it heads. */
  scrollY: SharedValue<number>;
  /** The page's, into which the picture fades. */
  backgroundColor: string;
  onImageError: () => void;
}

/** A collection's picture over the whole width. It grows while the list is pulled down. */
export function CollectionHero({ image, scrollY, backgroundColor, onImageError }: Props) {
  const { width } = useWindowDimensions();
  const height = width / HERO_IMAGE_ASPECT_RATIO;
  const stretch = useAnimatedStyle(() => pullToStretch(height, 1, scrollY));
  return (
    <ReanimatedBox style={[{ width, height }, stretch]} testID="collection-hero">
      <FastImageBox
        source={{ uri: resizeImageForPixelRatio(image, width) }}
        thumbhash={image.thumbhash}
        style={StyleSheet.absoluteFill}
        onError={onImageError}
        testID="collection-hero-image"
      />
      <LinearGradient
        colors={fadeOut(backgroundColor).reverse()}
        style={[StyleSheet.absoluteFill, { top: height / 2 }]}
      />
    </ReanimatedBox>
  );
}
