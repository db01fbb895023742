import type { LegacyTovoActions } from "@app/minis-platform";
import { MiniStage as Stage, type MiniStageProps as StageProps } from "@app/minis-sdk/stage";

export interface MiniStageProps extends Omit<StageProps, "actions"> {
  /** What the app does for the mini. All other actions succeed, with null as their data. */
  actions?: Partial<LegacyTovoActions>;
}

/** Runs a mini of this SDK, a block, or a view that they are made of, without the app around it. */
export const MiniStage = (props: MiniStageProps) => (
  // TODO(legacy-sdk): the mini's parameters, around all, so that its sheets have them too
  <Stage {...props} />
);
