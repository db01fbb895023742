import type { CallbackId, Session } from "./session";

/** Tells the page how something ended. Of an error it gets the own fields, such as a code. */
export async function promiseRemoteCallback(
  remoteCallback: Session["remoteCallback"],
  id: CallbackId,
  operation: () => Promise<unknown>,
) {
  let answer: { type: "success"; success: unknown } | { type: "error"; error: unknown };
  try {
    answer = { type: "success", success: await operation() };
  } catch (error) {
    answer = { type: "error", error };
  }
  remoteCallback(id, answer);
}
