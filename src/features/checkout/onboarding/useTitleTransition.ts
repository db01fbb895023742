import { useEffect, useReducer } from "react";
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useOnValueChange } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";

/** Milliseconds before the new title appears. */
const PAUSE = 120;

interface TitleText {
  title: string;
  subTitle: string;
}

export interface TitleState {
  state: "init" | "out" | "update" | "in";
  /** What is drawn. */
  displayText: TitleText;
  /** What is to be drawn next. */
  targetText: TitleText;
}

export type TitleAction =
  | ({ type: "START_TRANSITION" } & TitleText)
  | { type: "FADE_OUT_COMPLETE" | "UPDATE_COMPLETE" | "FADE_IN_COMPLETE" };

export function titleReducer(current: TitleState, action: TitleAction): TitleState {
  const { state, targetText } = current;
  switch (action.type) {
    case "START_TRANSITION": {
      const { title, subTitle } = action;
      const isTarget = title === targetText.title && subTitle === targetText.subTitle;
      return isTarget ? current : { ...current, state: "out", targetText: { title, subTitle } };
    }
    case "FADE_OUT_COMPLETE":
      return state === "out" ? { ...current, state: "update" } : current;
    case "UPDATE_COMPLETE":
      return state === "update" ? { ...current, state: "in", displayText: targetText } : current;
    case "FADE_IN_COMPLETE":
      return state === "in" ? { ...current, state: "init" } : current;
  }
}

/** Fades from one title to the next. What changes while the old one goes is only shown as it is in the end. */
export function useTitleTransition(title: string, subTitle: string) {
  const [{ state, displayText }, dispatch] = useReducer(titleReducer, { title, subTitle }, (text) => ({
    state: "init" as const,
    displayText: text,
    targetText: text,
  }));
  const opacity = useSharedValue(1);

  const start = () => dispatch({ type: "START_TRANSITION", title, subTitle });
  useOnValueChange(title, start);
  useOnValueChange(subTitle, start);

  useEffect(() => {
    if (state === "update") dispatch({ type: "UPDATE_COMPLETE" });
    if (state !== "out" && state !== "in") return;
    const type = state === "out" ? "FADE_OUT_COMPLETE" : "FADE_IN_COMPLETE";
    const completed = (isFinished?: boolean) => {
      "worklet";
      if (isFinished) scheduleOnRN(dispatch, { type });
    };
    cancelAnimation(opacity);
    opacity.set(
      state === "out"
        ? withTiming(0, FADE_ANIMATION, completed)
        : withDelay(PAUSE, withTiming(1, FADE_ANIMATION, completed)),
    );
  }, [state, opacity]);

  return { displayText, titleStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}
