import { useMemo } from "react";
import type { MiniExtensionContext } from "@/shop/minis/miniAppParams";
import type { HostPageActions } from "../actions/miniBlock";
import { useApolloClientTovoActionsImplementation } from "../actions/tokenActions";
import { useTovoActionsImplementation } from "../actions/useTovoActionsImplementation";
import { useLogToMini } from "./useLogToMini";
import { useRemoteTovoActionsListener } from "./useRemoteTovoActionsListener";
import { useTovoAppEventsThroughMinisPortal } from "./useTovoAppEventsThroughMinisPortal";

export interface DevelopedBlock extends MiniExtensionContext {
  miniHandle: string;
  /** What the page has for the block. */
  extensionData?: unknown;
  /** Names the block on the channel. */
  remoteInstanceId: number;
  hostPageActions?: HostPageActions;
}

const EVENTS = ["selected_variant_change", "mini_app_closed"] as const;

/** Lets a block from a developer's computer do in its page what a published one can. */
export function DevelopmentExtensionTovoActionsListener({
  miniHandle,
  extensionData,
  remoteInstanceId,
  hostPageActions,
  ...extensionContext
}: DevelopedBlock) {
  const target = extensionContext.extensionTarget;
  const log = useLogToMini({ miniHandle, extensionTarget: target, remoteInstanceId });
  const tokens = useApolloClientTovoActionsImplementation();
  const implementation = useTovoActionsImplementation({
    instance: { mini: { handle: miniHandle }, target, data: extensionData, isRemote: true },
    hostPageActions,
    extensionContext,
  });
  const actions = useMemo(
    () => ({
      ...tokens,
      ...implementation,
      async extensionLoaded() {
        await log("Action listeners ready.");
        return { ok: true, data: undefined };
      },
    }),
    [tokens, implementation, log],
  );
  useRemoteTovoActionsListener(actions, remoteInstanceId);
  useTovoAppEventsThroughMinisPortal(EVENTS);
  return null;
}
