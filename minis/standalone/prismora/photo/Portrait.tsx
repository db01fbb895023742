import { hideFromAccessibility } from "@app/minis-sdk";
import { View } from "react-native";
import { Circle, ClipPath, Defs, Ellipse, G, Path, Svg } from "react-native-svg";
import { PALETTES_CONTENT } from "../palettes/content";

const SIDE = 240;
const MIDDLE = SIDE / 2;
const RADIUS = 108;
const share = 360 / PALETTES_CONTENT.length;

function pointAt(degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  return `${MIDDLE + RADIUS * Math.sin(angle)} ${MIDDLE - RADIUS * Math.cos(angle)}`;
}

/** How a good photo looks: a face in the middle, amid the palettes. */
export const Portrait = () => (
  <View {...hideFromAccessibility(true)}>
    <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
      {PALETTES_CONTENT.map(({ id, bestColors }, index) => (
        <Path
          key={id}
          d={`M${pointAt(index * share + 3)}A${RADIUS} ${RADIUS} 0 0 1 ${pointAt((index + 1) * share - 3)}`}
          stroke={bestColors.colors[0]?.hex}
          strokeWidth={14}
          strokeLinecap="round"
          fill="none"
        />
      ))}
      <Defs>
        <ClipPath id="round">
          <Circle cx={MIDDLE} cy={MIDDLE} r={88} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#round)">
        <Circle cx={MIDDLE} cy={MIDDLE} r={88} fill="#262229" />
        <Path d="M48 230C48 178 82 160 120 160S192 178 192 230Z" fill="#6546E3" />
        <Path d="M104 140H136V168A16 16 0 0 1 104 168Z" fill="#D9B59C" />
        <Ellipse cx={MIDDLE} cy={112} rx={33} ry={41} fill="#EBCBB3" />
        <Path
          d="M82 118C78 66 104 58 124 60C150 62 164 82 158 118C154 98 146 90 132 86C114 92 92 92 82 118Z"
          fill="#4A2E25"
        />
      </G>
    </Svg>
  </View>
);
