import { Dimensions } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import {
  ACTIVITY_BADGE_TOP,
  ActivityBadge,
  formatIconBadgeCount,
} from "@/shared/components/lists/ActivityBadge";
import { OverlayView } from "@/shared/components/small-views/OverlayView";

export type PillPosition = "top" | "bottom";

const SCREEN_HEIGHT = Dimensions.get("window").height;
/** From the top of the screen: above the tab bar and its cart button. */
const BOTTOM_PILL_POSITION = SCREEN_HEIGHT - 200;
/** Below the status bar: a page's header stands there. */
const HEADER_HEIGHT = 56;
/** Seconds that a released pill flies on. */
const FLIGHT = 0.2;

interface Props {
  unreadEventsCount: number;
  pillPosition: PillPosition;
  setPillPosition: (position: PillPosition) => void;
  onPress: () => void;
}

/** Says that the debugger is on, and opens it. It can be dragged out of the way. */
export function FloatingPillIndicator({ unreadEventsCount, pillPosition, setPillPosition, onPress }: Props) {
  const top = useSafeAreaInsets().top + HEADER_HEIGHT;
  const bottomOffset = BOTTOM_PILL_POSITION - top;
  const pillYPosition = useSharedValue(pillPosition === "top" ? 0 : bottomOffset);
  const start = useSharedValue(0);
  const droppedAt = useSharedValue(0);

  const drag = usePanGesture({
    activeOffsetY: [-8, 8],
    onActivate: () => start.set(pillYPosition.get()),
    onUpdate: ({ translationY }) => pillYPosition.set(start.get() + translationY),
    onDeactivate: ({ velocityY }) => {
      const isBottom = pillYPosition.get() + velocityY * FLIGHT > SCREEN_HEIGHT / 2;
      pillYPosition.set(withSpring(isBottom ? bottomOffset : 0, { velocity: velocityY }));
      droppedAt.set(Date.now());
      scheduleOnRN(setPillPosition, isBottom ? "bottom" : "top");
    },
  });
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: pillYPosition.get() }] }));

  return (
    <OverlayView isModal={false}>
      <GestureDetector gesture={drag}>
        <ReanimatedBox position="absolute" right={8} style={[{ top }, place]}>
          <IconButton
            name="development"
            size="m"
            variant="secondary"
            accessibilityLabel={`Debugger, ${unreadEventsCount} new`}
            testID="DEBUGGER_PILL"
            onPress={() => {
              // A browser also takes the end of a drag for a press.
              if (Date.now() - droppedAt.get() > 100) onPress();
            }}
          />
          {unreadEventsCount > 0 && (
            <ActivityBadge
              count={formatIconBadgeCount(unreadEventsCount)}
              style={{ position: "absolute", top: ACTIVITY_BADGE_TOP, right: 0, pointerEvents: "none" }}
            />
          )}
        </ReanimatedBox>
      </GestureDetector>
    </OverlayView>
  );
}
