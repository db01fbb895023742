import { Circle, Ellipse, G, Path, Svg } from "react-native-svg";

const DROP = "M0 -16 C0 -16 -11 -2 -11 5 A11 11 0 0 0 11 5 C11 -2 0 -16 0 -16 Z";
const STAR = "M0 -12 Q2 -2 12 0 Q2 2 0 12 Q-2 2 -12 0 Q-2 -2 0 -12 Z";
const LEAF = "M0 0 Q18 -24 4 -54 Q-20 -30 0 0 Z";

/** A face in a mirror, among what is good for it. */
export const HomeIllustration = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 280 280" accessible={false}>
    <Circle cx={140} cy={140} r={132} fill="#E4D6FB" />
    <Circle cx={140} cy={140} r={108} fill="#EFE6FE" />
    <G fill="#9CC3A5">
      <Path d={LEAF} transform="translate(70 214) rotate(-38) scale(1.25)" />
      <Path d={LEAF} transform="translate(212 214) rotate(40) scale(1.25)" />
    </G>
    <G fill="#7FAE8B">
      <Path d={LEAF} transform="translate(82 226) rotate(-68)" />
      <Path d={LEAF} transform="translate(200 226) rotate(70)" />
    </G>
    <Path d="M132 200 H148 L152 258 A12 12 0 0 1 128 258 Z" fill="#7A5FC0" />
    <Ellipse cx={140} cy={126} rx={76} ry={88} fill="#8F74D6" />
    <Ellipse cx={140} cy={126} rx={66} ry={78} fill="#FFF6EF" />
    <Path
      d="M88 122 C82 62 198 62 192 122 C198 150 196 168 184 178 L176 120 Q140 112 118 92 Q112 112 100 122 L98 178 C84 168 84 146 88 122 Z"
      fill="#5B3B32"
    />
    <Path d="M102 116 Q114 108 119 92 Q142 114 178 118 Q182 172 140 184 Q100 172 102 116 Z" fill="#F3BFA0" />
    <G fill="none" stroke="#5B3B32" strokeWidth={3} strokeLinecap="round">
      <Path d="M114 134 Q121 140 128 134" />
      <Path d="M152 134 Q159 140 166 134" />
      <Path d="M130 161 Q140 169 150 161" />
    </G>
    <Circle cx={116} cy={150} r={7} fill="#EE9F86" opacity={0.6} />
    <Circle cx={164} cy={150} r={7} fill="#EE9F86" opacity={0.6} />
    <Path d="M92 92 Q102 66 124 58" fill="none" stroke="#FFFFFF" strokeWidth={6} strokeLinecap="round" />
    <Path d={DROP} transform="translate(44 116)" fill="#7DB8EC" />
    <Path d={DROP} transform="translate(238 92) scale(1.3)" fill="#7DB8EC" />
    <Path d={DROP} transform="translate(232 152) scale(0.7)" fill="#A9D2F5" />
    <Path d={STAR} transform="translate(56 66) scale(1.3)" fill="#FFC85C" />
    <Path d={STAR} transform="translate(212 44)" fill="#FFC85C" />
  </Svg>
);
