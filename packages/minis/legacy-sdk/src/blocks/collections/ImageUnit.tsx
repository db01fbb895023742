import { PressableAnimated, type RadiusToken } from "@app/minis-sdk";
import type { DimensionValue } from "react-native";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";

export interface ImageItem {
  image: { url: string };
  /** The mini's own id of it. */
  externalId?: string | null;
}

interface Props {
  item: ImageItem;
  /** It is a square. */
  width: DimensionValue;
  /** Of so many the picture is asked for. */
  pointsWide: number;
  borderRadius?: RadiusToken;
  /** For screen readers. */
  label: string;
  onPress: (item: ImageItem) => void;
}

/** A picture that opens the mini. */
export const ImageUnit = ({ item, width, pointsWide, borderRadius, label, onPress }: Props) => (
  <PressableAnimated
    isListItem
    accessibilityRole="imagebutton"
    accessibilityLabel={label}
    onPress={() => onPress(item)}
  >
    <ImageBox
      source={{ uri: resizeImage(item.image.url, pointsWide) }}
      placeholderSpinner={false}
      width={width}
      aspectRatio={1}
      borderRadius={borderRadius}
      backgroundColor="backgrounds-placeholder"
    />
  </PressableAnimated>
);
