import { useContext, useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { publishProps, setButtonsDisabled } from "./flowState";
import { StepHostContext } from "./StepHostContext";
import type { StepSetup } from "./step";

/** Called by every step each time it renders: begins it, and hands its screen what that reads by `useStepProps`. */
export function useStepSetup({ onStart, onTransitionOut, ...props }: StepSetup) {
  const host = useContext(StepHostContext);
  const { initialScreen, lazyLoading = false } = props;

  useEffect(() => publishProps(props));

  const { send } = useActions(() => ({
    leave: () => onTransitionOut?.(),
    start() {
      host.setTransitionOut(send.leave);
      setButtonsDisabled(false);
      if (initialScreen) host.navigateTo(initialScreen, "navigate");
      if (initialScreen && !lazyLoading) host.onStepReady();
      else if (!lazyLoading) host.reportStepLoad();
      onStart?.();
    },
  }));
  useEffect(() => send.start(), [send]);
}
