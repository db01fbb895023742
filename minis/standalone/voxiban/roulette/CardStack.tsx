import { hideFromAccessibility } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { CardStackContext } from "./CardTouchable";

interface Props {
  count: number;
  /** Of the card in front. */
  index: number;
  onMove: (step: 1 | -1) => void;
  renderCard: (index: number) => ReactNode;
}

/** In points. Who drags no further stays where they are. */
const SWIPE_THRESHOLD = 80;
/** How far a card goes on its way out. */
const WAY = Dimensions.get("window").height * 0.65;
const DURATION = 350;
/** In cards. So far the first and the last one give way. */
const SLACK = 0.12;

const keys: Record<string, 1 | -1> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** Cards on top of each other: a swipe up turns the first one away, a swipe down brings it back. */
export function CardStack({ count, index, onMove, renderCard }: Props) {
  /** Which card is in front; between two of them while they move. */
  const place = useSharedValue(index);
  const isMoving = useSharedValue(false);

  const goTo = (target: number) => {
    place.set(withTiming(target, { duration: DURATION }, () => isMoving.set(false)));
  };
  function move(step: 1 | -1) {
    const target = index + step;
    if (isMoving.get()) return;
    if (target < 0 || target >= count) return goTo(index);
    isMoving.set(true);
    onMove(step);
    goTo(target);
  }
  function release(distance: number) {
    if (distance > SWIPE_THRESHOLD) move(-1);
    else if (distance < -SWIPE_THRESHOLD) move(1);
    else if (!isMoving.get()) goTo(index);
  }

  const pan = usePanGesture({
    testID: "podcast-cards",
    activeOffsetY: [-8, 8],
    onUpdate({ translationY }) {
      if (!isMoving.get()) place.set(clamp(index - translationY / WAY, -SLACK, count - 1 + SLACK));
    },
    onDeactivate: ({ translationY }) => scheduleOnRN(release, translationY),
  });

  return (
    <GestureDetector gesture={pan}>
      <View
        style={styles.stack}
        collapsable={false}
        tabIndex={0}
        role="group"
        aria-label={`Product ${index + 1} of ${count}`}
        onKeyDown={({ nativeEvent: { key } }) => keys[key] && move(keys[key])}
      >
        <CardStackContext value={{ move, isAtRest: () => place.get() === index }}>
          {Array.from({ length: count }, (_, card) => (
            <Place key={card} index={card} place={place} isInFront={card === index}>
              {renderCard(card)}
            </Place>
          ))}
        </CardStackContext>
      </View>
    </GestureDetector>
  );
}

interface PlaceProps {
  index: number;
  place: SharedValue<number>;
  isInFront: boolean;
  children: ReactNode;
}

function Place({ index, place, isInFront, children }: PlaceProps) {
  const position = useAnimatedStyle(() => {
    const away = Math.max(0, place.get() - index);
    const behind = Math.max(0, index - place.get());
    return {
      // Two can be seen behind the first.
      opacity: away >= 1 ? 0 : clamp(3 - behind, 0, 1),
      transform: [
        { perspective: 1200 },
        { translateY: behind * 22 - away * WAY },
        { rotateX: `${Math.min(away, 1) * 100}deg` },
        { scale: 1 - behind * 0.05 },
      ],
    };
  });
  return (
    // iPhones would let a card that is turning away cut into the next one, if they stood side by side in space.
    <View
      style={[styles.place, { zIndex: -index }]}
      collapsable={false}
      pointerEvents={isInFront ? "box-none" : "none"}
      {...hideFromAccessibility(!isInFront)}
    >
      <Animated.View style={[styles.turning, position]} pointerEvents="box-none">
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, alignSelf: "stretch" },
  // Below the card there is room for the edges of those behind it.
  place: {
    ...StyleSheet.absoluteFill,
    top: 12,
    bottom: 48,
  },
  turning: { flex: 1, alignItems: "center", justifyContent: "center", backfaceVisibility: "hidden" },
});
