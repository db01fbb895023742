import { mapValues } from "es-toolkit/object/mapValues";
import { useContext, useEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { publishProps } from "./flowState";
import { StepHostContext } from "./StepHostContext";
import type { StepSetup } from "./step";

type Action = (...args: unknown[]) => unknown;

/** Called by every step each time it renders: begins it, and hands its screen what that reads by `useStepProps`. */
export function useStepSetup({ onStart, onTransitionOut, ...props }: StepSetup) {
  const host = useContext(StepHostContext);
  const { initialScreen, lazyLoading = false } = props;

  const latest = useRef<StepSetup>(props);
  const functions = useRef<{ [name: string]: Action }>({});
  useEffect(() => {
    latest.current = props;
    // The same ones each time: a header that is set anew renders its step again.
    const stable = (name: string) => {
      functions.current[name] ??= (...args) => (latest.current[name] as Action | undefined)?.(...args);
      return functions.current[name];
    };
    publishProps(mapValues(props, (value, name) => (typeof value === "function" ? stable(name) : value)));
  });

  const { send } = useActions(() => ({
    leave: () => onTransitionOut?.(),
    start() {
      host.setTransitionOut(send.leave);
      if (initialScreen) host.navigateTo(initialScreen, "navigate");
      if (initialScreen && !lazyLoading) host.onStepReady();
      else if (!lazyLoading) host.reportStepLoad();
      onStart?.();
    },
  }));
  useEffect(() => send.start(), [send]);
}
