import { type SharedValue, useAnimatedReaction, useSharedValue, withSpring } from "react-native-reanimated";
import { useCurrentPageData } from "@/core/currentPage/context";
import {
  ANIMATION_STATE_COLLAPSED,
  ANIMATION_STATE_EXPANDED,
  ENABLE_COLLAPSE_ON_SCROLL,
  EXPANDED_SCALE,
} from "../constants";
import { answerToScroll, NO_RUN } from "./scrolling";

const COLLAPSE = { stiffness: 350, damping: 25 };
const EXPAND = { stiffness: 350, damping: 28 };
const GROW = { stiffness: 300, damping: 28, overshootClamping: true };

interface Props {
  collapsed: SharedValue<number>;
  scale: SharedValue<number>;
}

/** Lets the page's scrolling collapse the bar, and expand it again. */
export function DynamicBottomTabBarScrollResponder({ collapsed, scale }: Props) {
  const { scrollPosition, isOverscrolled } = useCurrentPageData();
  const run = useSharedValue(NO_RUN);
  useAnimatedReaction(
    () => scrollPosition.get(),
    (position, before) => {
      if (!ENABLE_COLLAPSE_ON_SCROLL || isOverscrolled.get()) return;
      const answer = answerToScroll(run.get(), before ?? 0, position, collapsed.get());
      run.set(answer.run);
      if (answer.scale !== undefined) scale.set(answer.scale);
      if (answer.turn === "collapse") collapsed.set(withSpring(ANIMATION_STATE_COLLAPSED, COLLAPSE));
      if (answer.turn === "expand") {
        collapsed.set(withSpring(ANIMATION_STATE_EXPANDED, EXPAND));
        scale.set(withSpring(EXPANDED_SCALE, GROW));
      }
    },
  );
  return null;
}
