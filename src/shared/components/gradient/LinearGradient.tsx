import { LinearGradient as PlatformGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** A point as fractions of the drawn width and height. */
interface GradientPoint {
  x?: number;
  y?: number;
}

export interface LinearGradientProps {
  colors: readonly string[];
  /** Default: the top left corner. */
  start?: GradientPoint;
  /** Default: the bottom left corner, so that the colours run downwards. */
  end?: GradientPoint;
  /** Where each colour stands, from 0 to 1; evenly spread without them. */
  locations?: readonly number[];
  width?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

type AtLeastTwo<Item> = readonly [Item, Item, ...Item[]];

/** A gradient that fills the view given by `style`, behind the children. */
export function LinearGradient({
  colors,
  start: { x: fromX = 0, y: fromY = 0 } = {},
  end: { x: toX = 0, y: toY = 1 } = {},
  locations,
  width,
  style,
  ...props
}: LinearGradientProps) {
  const places =
    colors.length === locations?.length ? locations : colors.map((_, index) => index / (colors.length - 1));
  // Browsers take no more than the direction from its ends.
  const isDownwards = fromX === toX && fromY < toY;
  return (
    <PlatformGradient
      colors={(colors.length === 1 ? [colors[0], colors[0]] : colors) as AtLeastTwo<string>}
      locations={
        colors.length > 1
          ? (places.map((place) =>
              isDownwards ? fromY + place * (toY - fromY) : place,
            ) as unknown as AtLeastTwo<number>)
          : undefined
      }
      start={{ x: fromX, y: isDownwards ? 0 : fromY }}
      end={{ x: toX, y: isDownwards ? 1 : toY }}
      style={width === undefined ? style : [{ width }, style]}
      {...props}
    />
  );
}
