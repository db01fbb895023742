import { type ColorToken, PressableAnimated } from "@app/minis-sdk";
import { ImageBox } from "../basics/ImageBox";
import { resizeImage } from "../basics/resizeImage";

interface CollectionThumbnailProps {
  /** Addresses, or files that are packaged with the app. The first one lies on top. */
  imageSources: readonly (number | { uri: string })[];
  borderColor?: ColorToken;
  onPress?: () => void;
  accessibilityLabel?: string;
}

const WIDTH = 32;
const HEIGHT = 56;

/** How the picture at that place of the stack is drawn; from the eleventh on, none is seen. */
export function placeInStack(index: number) {
  // In whole tenths: 1 - 0.1 * 10 isn't quite 0.
  const scaleY = (10 - index) / 10;
  return scaleY < 0 ? { translateX: 0, scaleY: 0 } : { translateX: 4.8 * index, scaleY };
}

/** A stack of pictures that stands for a collection. */
export const CollectionThumbnail = ({
  imageSources,
  borderColor,
  ...pressable
}: CollectionThumbnailProps) => (
  <PressableAnimated {...pressable} accessibilityRole="imagebutton" style={{ width: WIDTH, height: HEIGHT }}>
    {imageSources.map((source, index) => {
      const isFile = typeof source === "number";
      const { translateX, scaleY } = placeInStack(index);
      return (
        <ImageBox
          key={index}
          source={isFile ? source : { ...source, uri: resizeImage(source.uri, WIDTH) }}
          placeholderSpinner={false}
          position="absolute"
          width={WIDTH}
          height={HEIGHT}
          borderWidth={1}
          borderColor={borderColor}
          borderRadius="xs100"
          style={{ zIndex: -index, transform: [{ translateX }, { scaleY }] }}
        />
      );
    })}
  </PressableAnimated>
);
