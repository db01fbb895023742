import { LinearGradient as PlatformGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** A point as fractions of the drawn width and height. */
export interface GradientPoint {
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
  start,
  end,
  locations,
  width,
  style,
  ...props
}: LinearGradientProps) {
  return (
    <PlatformGradient
      colors={(colors.length === 1 ? [colors[0], colors[0]] : colors) as AtLeastTwo<string>}
      locations={colors.length === locations?.length ? (locations as AtLeastTwo<number>) : undefined}
      start={{ x: start?.x ?? 0, y: start?.y ?? 0 }}
      end={{ x: end?.x ?? 0, y: end?.y ?? 1 }}
      style={width === undefined ? style : [{ width }, style]}
      {...props}
    />
  );
}
