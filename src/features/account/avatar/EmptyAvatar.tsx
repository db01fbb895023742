/*
 * Draws a head and shoulders on a coloured disc, in a space of 100 by 100 units that is scaled to
 * the wanted size.
 */
import { Circle, Ellipse, G, Svg } from "react-native-svg";
import type { ColorToken } from "@/core/theme/colors";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  /** In points. */
  size: number;
  color: ColorToken;
}

/** In the place of a photo: anybody. */
export function EmptyAvatar({ size, color }: Props) {
  // The shoulders reach beyond the disc, so the parent has to clip to a circle.
  const { colors } = useTheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      <Circle cx={50} cy={50} r={50} fill={colors[color]} />
      <G fill={colors["text-fixed-dark"]} opacity={0.7}>
        <Circle cx={50} cy={39} r={16} />
        <Ellipse cx={50} cy={88} rx={31} ry={27} />
      </G>
    </Svg>
  );
}
