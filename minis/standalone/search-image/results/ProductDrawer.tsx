import { Touchable, useMinisDimensions, useSafeAreaInsets } from "@app/minis-sdk";
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/** How high the drawer can stand, in points. */
export const POSITIONS = {
  FULLY_COLLAPSED: 400,
  HALF_EXPANDED: 400,
  LOW_LIMIT: 100,
  HIGH_LIMIT: 700,
} as const;

/** Of the header above it. */
const HEADER_HEIGHT = 60;
/** In seconds: so far a let-go drawer would still run. */
const MOMENTUM = 0.15;

interface Props {
  height: SharedValue<number>;
  children: ReactNode;
}

/** Is dragged by its handle, or opened and closed with a press on it. */
export function ProductDrawer({ height, children }: Props) {
  const window = useMinisDimensions();
  const { top } = useSafeAreaInsets();
  const highest = Math.min(POSITIONS.HIGH_LIMIT, window.height - top - HEADER_HEIGHT);
  const middle = Math.min(POSITIONS.HALF_EXPANDED, highest);
  const stops = [POSITIONS.LOW_LIMIT, middle, highest];
  const [isOpen, setOpen] = useState(false);
  const start = useSharedValue(0);
  /** Browsers take the end of a drag for a press. */
  const isDragged = useRef(false);

  const moveTo = (stop: number) => {
    setOpen(stop === highest);
    height.set(withTiming(stop, { duration: 250 }));
  };
  const beginDrag = () => {
    isDragged.current = true;
  };
  const drag = Gesture.Pan()
    .onStart(() => {
      scheduleOnRN(beginDrag);
      start.set(height.get());
    })
    .onUpdate(({ translationY }) => {
      height.set(Math.min(highest, Math.max(POSITIONS.LOW_LIMIT, start.get() - translationY)));
    })
    .onEnd(({ velocityY }) => {
      const end = height.get() - velocityY * MOMENTUM;
      const distance = (stop: number) => Math.abs(stop - end);
      scheduleOnRN(
        moveTo,
        stops.reduce((nearest, stop) => (distance(stop) < distance(nearest) ? stop : nearest)),
      );
    });
  const style = useAnimatedStyle(() => ({ height: Math.min(height.get(), highest) }));
  return (
    <Animated.View style={[styles.drawer, style]}>
      <GestureDetector gesture={drag}>
        <View>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={isOpen ? "Show the photo" : "Show more products"}
            onPressIn={() => {
              isDragged.current = false;
            }}
            onPress={() => {
              if (!isDragged.current) moveTo(isOpen ? middle : highest);
            }}
            style={styles.handleArea}
          >
            <View style={styles.handle} />
          </Touchable>
        </View>
      </GestureDetector>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  drawer: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    overflow: "hidden",
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: "#FFFFFF",
  },
  handleArea: { height: 44, alignItems: "center", justifyContent: "center" },
  handle: { width: 40, height: 5, borderRadius: 3, backgroundColor: "#C9C9C9" },
});
