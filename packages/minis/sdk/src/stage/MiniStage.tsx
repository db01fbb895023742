import { type ActionResult, getMinisPlatformVersions, type TovoActions } from "@app/minis-platform";
import type { ComponentProps, ReactNode } from "react";
import { useActions, useConst } from "@/core/state/hooks";
import type { MinisParams } from "../host/MinisParamsProvider";
import type { MinisTheme } from "../theme/theme";
import { createStageStorage } from "./createStageStorage";
import { MiniNavigation } from "./MiniNavigation";
import { MiniProviders } from "./MiniProviders";

export interface ActionCall {
  /** Such as "addToCart". */
  action: string;
  parameters?: unknown;
}

export interface MiniStageProps
  extends Partial<Pick<MinisParams, "permissions" | "initialUrl" | "miniName">> {
  handle?: string;
  /** What the app does for the mini. The stage keeps what it stores; all other actions succeed with null. */
  actions?: Partial<TovoActions>;
  /** Hears of every action that the mini calls. */
  onAction?: (call: ActionCall) => void;
  /** The user's tokens, and how to renew them. Without them the minis API knows nobody. */
  session?: Pick<
    ComponentProps<typeof MiniProviders>,
    "initialApiKeys" | "onRefreshAccessToken" | "onSignOut"
  >;
  theme?: MinisTheme;
  children: ReactNode;
}

const succeed = async () => ({ ok: true, data: null }) as const;

const nobody: NonNullable<MiniStageProps["session"]> = {
  initialApiKeys: { accessToken: "", refreshToken: "" },
  onRefreshAccessToken: async () => ({ ok: false, error: { message: "Nobody is signed in on this stage" } }),
  onSignOut: succeed,
};

/** Runs a mini, or a view that minis are made of, without the app around it. */
export function MiniStage({
  handle = "sample",
  actions = {},
  onAction,
  session = nobody,
  children,
  ...params
}: MiniStageProps) {
  const apiHeaders = useConst({
    "X-Tovo-Mini-Handle": handle,
    "X-Tovo-Minis-Platform-Versions": getMinisPlatformVersions(),
  });
  return (
    <MiniProviders
      {...session}
      {...params}
      apiHeaders={apiHeaders}
      actions={useStageActions(actions, onAction)}
      miniAppID={handle}
      environment="production"
    >
      <MiniNavigation>{children}</MiniNavigation>
    </MiniProviders>
  );
}

type Action = (parameters?: unknown) => Promise<ActionResult>;

/** An object that has every action there can be. */
function useStageActions(given: Partial<TovoActions>, onAction: MiniStageProps["onAction"]) {
  const storage = useConst(createStageStorage);
  const { send } = useActions(() => ({
    call(action: string, parameters: unknown) {
      onAction?.({ action, parameters });
      const name = action as keyof TovoActions;
      const answer = (given[name] ?? storage[name]) as Action | undefined;
      return answer ? answer(parameters) : succeed();
    },
  }));
  return useConst(() => {
    const actions: Record<string, Action> = {};
    return new Proxy(actions, {
      get(_, name: string) {
        actions[name] ??= (parameters) => send.call(name, parameters);
        return actions[name];
      },
    }) as unknown as TovoActions;
  });
}
