import type { ReactNode } from "react";
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useCollapsibleManager, useCollapsibleSharedValue } from "./CollapsibleContext";

export const HEIGHT_ANIMATION_DURATION = 250;
/** Content is gone before its place is, and there before it is fully seen. */
const OPACITY_ANIMATION_DURATION_DELTA = 100;
/** Higher than any content. A style can't be taken back on all platforms once it was animated. */
const NO_LIMIT = 100_000;

/** What the user folds away. */
export function CollapsibleContainer({ children }: { children?: ReactNode }) {
  const manager = useCollapsibleManager();
  const collapsed = useCollapsibleSharedValue(manager);
  const initial = manager.getInitialStyle();
  const maxHeight = useSharedValue(initial.maxHeight ?? NO_LIMIT);
  const opacity = useSharedValue(initial.opacity ?? 1);
  const contentHeight = useSharedValue<number | undefined>(undefined);

  // Only a toggle animates. Content that is measured anew while it is hidden must not show itself.
  useAnimatedReaction(
    () => collapsed.get(),
    (isCollapsed, wasCollapsed) => {
      if (isCollapsed === wasCollapsed) return;
      const height = contentHeight.get();
      if (height === undefined) {
        maxHeight.set(isCollapsed ? 0 : NO_LIMIT);
        opacity.set(isCollapsed ? 0 : 1);
        return;
      }
      const duration = HEIGHT_ANIMATION_DURATION;
      if (isCollapsed) {
        maxHeight.set(
          withSequence(withTiming(height, { duration: 0 }), withDelay(5, withTiming(0, { duration }))),
        );
        opacity.set(withTiming(0, { duration: duration - OPACITY_ANIMATION_DURATION_DELTA }));
      } else {
        maxHeight.set(
          withTiming(height, { duration }, (isFinished) => {
            // The content may grow later.
            if (isFinished) maxHeight.set(NO_LIMIT);
          }),
        );
        opacity.set(withTiming(1, { duration: duration + OPACITY_ANIMATION_DURATION_DELTA }));
      }
    },
  );
  const style = useAnimatedStyle(() => ({ maxHeight: maxHeight.get(), opacity: opacity.get() }));

  return (
    <ReanimatedBox
      overflow="hidden"
      style={style}
      {...(manager.collapsed.value && hideFromAccessibility(true))}
    >
      <Box
        flexGrow={1}
        flexShrink={0}
        flexBasis="auto"
        width="100%"
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
      >
        {children}
      </Box>
    </ReanimatedBox>
  );
}
