import { StackActions } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { bugsnag } from "@/core/crash/bugsnag";
import { sleep } from "@/core/lib/sleep";
import { setSmartOnboarding } from "@/core/onboardingState";
import { useActions } from "@/core/state/hooks";
import { OnboardingLoadingOverlay } from "../overlays/OnboardingLoadingOverlay";
import { endRun, runningStep, setButtonsDisabled, showLoadingOverlay, useDisableButtons } from "./flowState";
import { onboardingTimeStats } from "./onboardingTimeStats";
import { StepHostContext } from "./StepHostContext";
import type { OnboardingRoute } from "./step";
import { stepMap } from "./stepMap";
import { useCompleteStep } from "./useCompleteStep";

interface Props {
  /** Of the onboarding's own stack. */
  dispatch: (action: ReturnType<typeof StackActions.replace>) => void;
  /** The stack itself. */
  children: ReactNode;
}

const FADE_OUT = { duration: 320, easing: Easing.in(Easing.sin) };
/** An exit that is cut short never tells that it is over. */
const LONGEST_TRANSITION_OUT = 1000;

/** Runs the step that the server has named, beside the stack with the steps' screens. */
export function StepHost({ dispatch, children }: Props) {
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const transitionOut = useRef<() => unknown>(undefined);

  const completeStep = useCompleteStep({
    async waitForTransitionOut() {
      try {
        await Promise.race([transitionOut.current?.(), sleep(LONGEST_TRANSITION_OUT)]);
      } catch (error) {
        // The next step comes all the same.
        bugsnag.warn(error);
      }
    },
    async fadeOut() {
      opacity.set(withTiming(0, FADE_OUT));
      await sleep(FADE_OUT.duration);
    },
  });

  const { send: host } = useActions(() => ({
    /** No way leads back to a step that is over, nor does its screen serve the next: it keeps what it was given. */
    navigateTo: (name: OnboardingRoute, _mode: "navigate", params?: object) =>
      dispatch(StackActions.replace(name, params)),
    onStepReady() {
      // Until then the screen before shows, whose buttons have been pressed.
      setButtonsDisabled(false);
      showLoadingOverlay(false);
      host.reportStepLoad();
    },
    reportStepLoad: onboardingTimeStats.reportRecording,
    setTransitionOut(play: () => unknown) {
      transitionOut.current = play;
    },
  }));

  useEffect(() => {
    setSmartOnboarding(true);
    return () => {
      setSmartOnboarding(false);
      endRun();
    };
  }, []);

  const { number, stepName, completedStepName, remainingStepsCount, totalStepsCount } = runningStep.value;
  const buttons = useDisableButtons();
  const Step = stepName && stepMap[stepName];

  return (
    <StepHostContext value={host}>
      <Animated.View style={[styles.screens, style]}>{children}</Animated.View>
      <OnboardingLoadingOverlay />
      {Step && (
        <Step
          // The server may name the same step again.
          key={number}
          {...host}
          {...buttons}
          onCompleteStep={(completion) => completeStep(number, completion)}
          completedStepName={completedStepName}
          remainingStepsCount={remainingStepsCount}
          totalStepsCount={totalStepsCount}
        />
      )}
    </StepHostContext>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
