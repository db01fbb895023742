import { hideFromAccessibility } from "@app/minis-sdk";
import { View } from "react-native";
import { Defs, LinearGradient, Path, Stop, Svg } from "react-native-svg";

/** A camera's frame around a shoe. */
export const Viewfinder = () => (
  <View {...hideFromAccessibility(true)}>
    <Svg width={200} height={168} viewBox="0 0 200 168">
      <Defs>
        <LinearGradient id="shoe" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#8E6BFF" />
          <Stop offset="1" stopColor="#FF7A9C" />
        </LinearGradient>
      </Defs>
      <Path
        d="M10 44V26A16 16 0 0 1 26 10H44M156 10H174A16 16 0 0 1 190 26V44M190 124V142A16 16 0 0 1 174 158H156M44 158H26A16 16 0 0 1 10 142V124"
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M42 62C52 70 64 68 72 54L114 82C124 88 158 88 160 108V112H42Z" fill="url(#shoe)" />
      <Path d="M38 118H164" stroke="#FFFFFF" strokeWidth={8} strokeLinecap="round" />
      <Path d="M84 70L92 60M98 79L106 69" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
    </Svg>
  </View>
);
