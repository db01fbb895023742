import { createContext } from "react";
import type { StepComponentProps } from "./step";

interface StepHostFunctions extends Pick<StepComponentProps, "navigateTo" | "onStepReady"> {
  /** Without a screen of its own the step leaves the former one's in place. */
  reportStepLoad: () => void;
  /** What the step does before the next one takes its place. */
  setTransitionOut: (play: () => unknown) => void;
}

const nothing = () => undefined;

/** What the host does for `useStepSetup`. */
export const StepHostContext = createContext<StepHostFunctions>({
  navigateTo: nothing,
  onStepReady: nothing,
  reportStepLoad: nothing,
  setTransitionOut: nothing,
});
