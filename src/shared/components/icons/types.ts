import type { ComponentType } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { SvgProps } from "react-native-svg";
import type { ColorToken } from "@/core/theme/colors";
import type { drawings } from "./drawings";
import type { handDrawn } from "./handDrawn";
import type { IconSize } from "./sizes";

/** One icon: an SVG with an intrinsic size whose paths are filled with `currentColor`. */
export type IconDrawing = ComponentType<SvgProps>;

/** A new icon is a line in sources.json or in handDrawn.ts. */
export type IconName = keyof typeof drawings | keyof typeof handDrawn | "google-logo-colored";

export interface IconProps {
  name: IconName;
  /** Default "m". */
  size?: IconSize;
  /** Points; takes the place of `size`. */
  sizeInPixels?: number;
  /** Default "text". */
  color?: ColorToken;
  /** A colour that is no token, such as a merchant's own; wins over `color`. */
  colorOverride?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
