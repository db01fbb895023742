import type { ActionError, ActionResult } from "@app/minis-platform";
import { bugsnag } from "@/core/crash/bugsnag";
import { withoutSecrets } from "@/core/secrets";

/** They carry what minis keep, such as photos and secrets of their own. */
const isPrivate = (name: string) => /Persisted|Secret/.test(name);

/** Turns what comes of an operation into an answer. Failures are noted here, and never reach the caller as such. */
export function createActionHandler<Args extends unknown[], Data>(
  name: string,
  operation: (...args: Args) => Data | Promise<Data>,
) {
  return async (...args: Args): Promise<ActionResult<Data>> => {
    try {
      return { ok: true, data: await operation(...args) };
    } catch (error) {
      const params = isPrivate(name) ? "[private]" : textOf(args);
      console.error(`Error executing tovo action for params: ${params}, error:`, error);
      bugsnag.error(error);
      return { ok: false, error: error as ActionError };
    }
  };
}

function textOf(args: unknown[]) {
  try {
    return JSON.stringify(withoutSecrets(args));
  } catch {
    // Of a press, for one: minis hand some actions straight to their buttons.
    return "[no text]";
  }
}
