import { mapValues } from "es-toolkit/object/mapValues";
import type { ComponentType } from "react";
import { Path, Svg, type SvgProps } from "react-native-svg";
import { drawings } from "./drawings";

/** A new icon is a line in sources.json. */
export type IconName = keyof typeof drawings;

/** These drawings stand off the middle, as the eye likes it. Here `autoAlignment` sees to that. */
const middles: { readonly [Name in IconName]?: string } = {
  "favorites-heart": "0 8 256 256",
  heart: "0 8 256 256",
  play: "24 0 256 256",
};

/** Every icon by its name: an SVG in the current colour that takes a size and a colour. */
export const iconsMap: { readonly [Name in IconName]: ComponentType<SvgProps> } = mapValues(
  drawings,
  (path, name) => (props: SvgProps) => (
    <Svg width={24} height={24} viewBox={middles[name] ?? "0 0 256 256"} {...props}>
      <Path d={path} fill="currentColor" />
    </Svg>
  ),
);
