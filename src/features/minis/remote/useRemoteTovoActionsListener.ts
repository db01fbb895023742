import type { ActionResult } from "@app/minis-platform";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { type ActionRequest, listen, post } from "@/platform/minisChannel";
import { errorRecord } from "../consent/middleware";

type Action = (params: unknown) => Promise<ActionResult>;

/** Answers what the mini of that instance asks the app to do. */
export function useRemoteTovoActionsListener(actions: object, instanceId: number) {
  const { send } = useActions(() => ({
    async answer({ id, method, params }: ActionRequest) {
      // What every object has is no action.
      const action = Object.hasOwn(actions, method) && (actions as Record<string, Action>)[method];
      const answer = action
        ? await action(params)
        : { ok: false as const, error: { message: `There is no action ${method}` } };
      const result = answer.ok ? { result: answer.data } : { error: errorRecord(answer.error) };
      post("@minis/minis-message-response", { id, instanceId, ...result });
    },
  }));
  useEffect(
    () =>
      listen("@minis/minis-message", (request) => {
        if (request.instanceId === instanceId) void send.answer(request);
      }),
    [instanceId, send],
  );
}
