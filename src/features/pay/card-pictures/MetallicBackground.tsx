import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Circle, Defs, Path, RadialGradient, Rect, Stop, Svg } from "react-native-svg";
import { BACKGROUND_OPACITY, CARD_HEIGHT, CARD_WIDTH, type CardLook, colorsOf } from "./payCardLook";

type Props = CardLook & {
  /** Default 1. */
  scale?: number;
};

/** The brushed ground of a card, in its colour. Fills its parent. */
export const MetallicBackground = memo(function MetallicBackground({ scale = 1, ...look }: Props) {
  const { shadow, highlight, pattern } = colorsOf(look);
  const size = { width: CARD_WIDTH * scale, height: CARD_HEIGHT * scale };
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: shadow, opacity: BACKGROUND_OPACITY }]}>
      <MetallicHighlight color={highlight} {...size} />
      <View style={StyleSheet.absoluteFill}>
        <CardPattern color={pattern} {...size} />
      </View>
    </View>
  );
});

interface DrawingProps {
  color: string;
  width: number;
  height: number;
}

const viewBox = `0 0 ${CARD_WIDTH} ${CARD_HEIGHT}`;

/** Light that falls on the card's upper corner. */
function MetallicHighlight({ color, ...size }: DrawingProps) {
  // An id is known in the whole page.
  const id = `card-highlight-${color.slice(1)}`;
  return (
    <Svg {...size} viewBox={viewBox}>
      <Defs>
        <RadialGradient id={id} cx="0.2" cy="0" r="1">
          <Stop offset="0" stopColor={color} stopOpacity={0.9} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={CARD_WIDTH} height={CARD_HEIGHT} fill={`url(#${id})`} />
    </Svg>
  );
}

/** Rings that widen from the lower corner. */
const CardPattern = ({ color, ...size }: DrawingProps) => (
  <Svg {...size} viewBox={viewBox} fill="none">
    {[60, 100, 140, 180, 220].map((radius, index) => (
      <Circle
        key={radius}
        cx={CARD_WIDTH}
        cy={CARD_HEIGHT}
        r={radius}
        stroke={color}
        strokeOpacity={0.34 - index * 0.06}
        strokeWidth={1.5}
      />
    ))}
    <Path d={`M0 ${CARD_HEIGHT}L${CARD_HEIGHT} 0`} stroke={color} strokeOpacity={0.08} strokeWidth={40} />
  </Svg>
);
