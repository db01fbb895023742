import { Path, Svg, type SvgProps } from "react-native-svg";
import type { HandDrawn } from "./handDrawn";

/** An icon's SVG in the current colour; its props may override size and colour. */
export function drawingOf({ lines, shapes }: HandDrawn) {
  return (props: SvgProps) => (
    <Svg width={24} height={24} viewBox="0 0 256 256" {...props}>
      {shapes && <Path d={shapes} fill="currentColor" />}
      {lines && (
        <Path
          d={lines}
          fill="none"
          stroke="currentColor"
          strokeWidth={16}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
