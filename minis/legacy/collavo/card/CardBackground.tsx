import { useId } from "react";
import { StyleSheet } from "react-native";
import { Defs, RadialGradient, Rect, Stop, Svg } from "react-native-svg";

/** The shadow in the corners. Places are shares of the card in percent. */
const GRADIENT = { START_POINT: 0.5, MAX_OPACITY: 0.2, CENTER_X: 50, CENTER_Y: 50, RADIUS: 60 };

interface Props {
  color: string;
  gradientConfig?: Partial<typeof GRADIENT>;
}

/** A coloured ground that is darker in the corners. */
export function CardBackground({ color, gradientConfig }: Props) {
  const { START_POINT, MAX_OPACITY, CENTER_X, CENTER_Y, RADIUS } = { ...GRADIENT, ...gradientConfig };
  // Browsers look for it in the whole page.
  const id = useId();
  return (
    <Svg
      width="100%"
      height="100%"
      style={StyleSheet.absoluteFill}
      viewBox="0 0 100 100"
      preserveAspectRatio="none"
    >
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={CENTER_X} cy={CENTER_Y} r={RADIUS}>
          <Stop offset={0} stopColor="#000000" stopOpacity={0} />
          <Stop offset={START_POINT} stopColor="#000000" stopOpacity={0} />
          <Stop offset={1} stopColor="#000000" stopOpacity={MAX_OPACITY} />
        </RadialGradient>
      </Defs>
      <Rect width={100} height={100} fill={color} />
      <Rect width={100} height={100} fill={`url(#${id})`} />
    </Svg>
  );
}
