import type { ReadonlySignal } from "@preact/signals-react";
import { type ReactNode, useEffect } from "react";
import { ScrollView } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Spacing } from "@/shared/components/theme/sizes";
import type { StackNotification } from "./NotificationStack";
import { NotificationStackHeader } from "./NotificationStackHeader";
import { NotificationStackItem } from "./NotificationStackItem";

interface Props {
  notifications: ReadonlySignal<readonly StackNotification[]>;
  /** 0 while all cards lie in the place of the first one, 1 when each has its own. */
  progress: SharedValue<number>;
  onCleared: (id: string) => void;
  onClearAll: () => void;
  close: () => void;
}

/** How narrow the cards behind the first one are. */
const CARD_SCALE = 0.9;

/** All notices of a stack, one below another. */
export function OpenNotificationStack({ notifications, progress, onCleared, onClearAll, close }: Props) {
  const shown = notifications.value;
  const isEmpty = shown.length === 0;
  useEffect(() => {
    progress.set(withTiming(1, FADE_ANIMATION));
  }, [progress]);
  useEffect(() => {
    if (isEmpty) close();
  }, [isEmpty, close]);
  const headerStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: Spacing["space-8"], paddingBottom: Spacing["space-24"] }}
    >
      <ReanimatedBox style={headerStyle}>
        <NotificationStackHeader onTogglePress={close} onClearAllPress={onClearAll} />
      </ReanimatedBox>
      {shown.map((notification, index) => (
        <SlidingCard key={notification.id} isFirst={index === 0} progress={progress}>
          <NotificationStackItem
            notification={notification}
            beforePress={notification.stackOverlayOnPressBehavior === "persist" ? undefined : close}
            onCleared={() => onCleared(notification.id)}
          />
        </SlidingCard>
      ))}
    </ScrollView>
  );
}

interface SlidingCardProps {
  isFirst: boolean;
  progress: SharedValue<number>;
  children: ReactNode;
}

/** Comes out from under the first card. */
function SlidingCard({ isFirst, progress, children }: SlidingCardProps) {
  const top = useSharedValue(0);
  const style = useAnimatedStyle(() => {
    const open = progress.get();
    return {
      opacity: isFirst ? 1 : open,
      transform: [
        { translateY: (open - 1) * top.get() },
        { scaleX: isFirst ? 1 : interpolate(open, [0, 1], [CARD_SCALE, 1]) },
      ],
    };
  });
  return (
    <ReanimatedBox
      zIndex={isFirst ? 1 : 0}
      style={style}
      onLayout={({ nativeEvent }) => top.set(nativeEvent.layout.y)}
    >
      {children}
    </ReanimatedBox>
  );
}
