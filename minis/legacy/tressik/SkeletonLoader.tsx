import { LinearGradient } from "expo-linear-gradient";
import { useEffect } from "react";
import { View } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

interface Props {
  width: number;
  height: number;
  borderRadius?: number;
}

const GROUND = "#f3f3f5";
const SHINE = "#e7e7e7";
const passing = { duration: 1200, easing: Easing.inOut(Easing.ease) };

/** Shimmers in the place of something that is loading. */
export function SkeletonLoader({ width, height, borderRadius }: Props) {
  const progress = useSharedValue(-1);
  useEffect(() => progress.set(withRepeat(withTiming(1, passing), -1)), [progress]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * width }] }));
  return (
    <View style={{ width, height, borderRadius, overflow: "hidden", backgroundColor: GROUND }}>
      <Animated.View style={[{ width, height }, style]}>
        <LinearGradient
          colors={[GROUND, SHINE, SHINE, GROUND]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={{ flex: 1 }}
        />
      </Animated.View>
    </View>
  );
}
