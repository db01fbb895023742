import type { LegacyTovoActions } from "@app/minis-platform";
import { MiniStage as Stage, type MiniStageProps as StageProps } from "@app/minis-sdk/stage";
import { type MinisParams, MinisParamsProvider } from "../hooks/MinisParamsProvider";

type OpenedWith = Omit<MinisParams, "miniAppID">;

export interface MiniStageProps
  extends Omit<StageProps, "actions" | "initialUrl" | "miniName" | "permissions">,
    Partial<OpenedWith> {
  /** What the app does for the mini. All other actions succeed, with null as their data. */
  actions?: Partial<LegacyTovoActions>;
}

/** Runs a mini of this SDK, a block, or a view that they are made of, without the app around it. */
export function MiniStage({
  handle = "sample",
  environment = "production",
  entryPoint,
  entryPointParams,
  extensionData,
  extensionContext,
  ...stage
}: MiniStageProps) {
  return (
    <MinisParamsProvider
      miniAppID={handle}
      {...{ environment, entryPoint, entryPointParams, extensionData, extensionContext }}
    >
      <Stage handle={handle} {...stage} />
    </MinisParamsProvider>
  );
}
