import { StyleSheet } from "react-native";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { statusBarHeight } from "@/shared/components/layout/statusBarHeight";

/** The scroll distance over which the scrim turns into the fill. */
const SCROLL_THRESHOLD = 4;

interface StatusBarScrimProps {
  /** How far the screen has scrolled. */
  offset: SharedValue<number>;
  /** The offset from which the status bar is filled. */
  revealOffset: number;
  hideGradient?: boolean;
}

/** Keeps the status bar readable: a shade over the picture below it, a plain fill once that has scrolled away. */
export function StatusBarScrim({ offset, revealOffset, hideGradient }: StatusBarScrimProps) {
  const filled = useDerivedValue(() =>
    interpolate(offset.value, [revealOffset, revealOffset + SCROLL_THRESHOLD], [0, 1], Extrapolation.CLAMP),
  );
  const fill = useAnimatedStyle(() => ({ opacity: filled.value }));
  const gradient = useAnimatedStyle(() => ({ opacity: 1 - filled.value }));
  return (
    <Box
      position="absolute"
      top={0}
      zIndex={1}
      width="100%"
      height={statusBarHeight}
      pointerEvents="none"
      testID="StatusBarScrim"
    >
      <ReanimatedBox backgroundColor="bg-fill" style={[StyleSheet.absoluteFill, fill]} />
      {!hideGradient && (
        <Animated.View style={[StyleSheet.absoluteFill, gradient]}>
          <LinearGradient
            start={{ x: 0, y: 1 }}
            end={{ x: 0, y: 0 }}
            colors={["rgba(0,0,0,0)", "rgba(24,25,28,0.7)"]}
            locations={[0.5, 1]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </Box>
  );
}
