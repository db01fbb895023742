import { StyleSheet, View } from "react-native";
import { Circle, Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";

export const PASS_BOTTOM_COLOR = "#12083a";

const rings = [60, 110, 170, 240, 320, 410];

/** Evening light, the same in every theme: the pass is known by it. */
export const PassBackground = () => (
  <View style={StyleSheet.absoluteFill} pointerEvents="none">
    <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id="pass" x1="0" y1="0" x2="0.6" y2="1">
          <Stop offset="0" stopColor="#6b4cf0" />
          <Stop offset="0.55" stopColor="#3a1fa8" />
          <Stop offset="1" stopColor={PASS_BOTTOM_COLOR} />
        </LinearGradient>
      </Defs>
      <Rect width="390" height="844" fill="url(#pass)" />
      {rings.map((radius) => (
        <Circle
          key={radius}
          cx="330"
          cy="90"
          r={radius}
          fill="none"
          stroke="#fff"
          strokeWidth="22"
          opacity="0.05"
        />
      ))}
    </Svg>
  </View>
);
