import type { ActionResult, LegacyTovoActions, TokenActions } from "@app/minis-platform";
import { showAlert } from "@/platform/alert";
import { type ActionResponse, post } from "@/platform/minisChannel";

/** What a mini in a runtime of its own can ask of the app. */
export type RemoteActions = LegacyTovoActions & TokenActions;
export type RemoteAction = keyof RemoteActions;

const TIME_LIMIT = 5000;

// All bridges of a runtime share them: an answer that names no mini is for whoever has sent the request.
let lastId = 1;
const pending = new Map<number, (result: ActionResult) => void>();

/** Asks the app. The promise stays open when no answer comes in time: the shopper is told. */
export function sendRequest(instanceId: number, method: RemoteAction, params: unknown) {
  lastId += 1;
  const id = lastId;
  post("@minis/minis-message", {
    jsonrpc: "2.0",
    method,
    ...(params === undefined ? {} : { params }),
    id,
    instanceId,
  });
  setTimeout(() => {
    if (!pending.delete(id)) return;
    showAlert({
      title: `Tovo action "${method}" timed out. If this continues try upgrading the Tovo App in your device`,
    });
  }, TIME_LIMIT);
  return new Promise<ActionResult>((resolve) => {
    pending.set(id, resolve);
  });
}

/** Hands an answer to its request, unless it is for another mini or comes too late. */
export function takeResponse(own: number, { id, instanceId, error, result }: ActionResponse) {
  if (instanceId && instanceId !== own) return;
  pending.get(id)?.({ ok: !error, error, data: result } as ActionResult);
  pending.delete(id);
}
