import type { ActionError, ActionResult } from "@app/minis-platform";

/** A call on its way to the app. The host alone makes it, so that no mini can send its own leave along. */
export interface ActionRequest {
  /** Its name in capitals, such as GET_ORDERS. */
  actionType: string;
}

export type Step = (request: ActionRequest) => Promise<ActionResult>;

/** Lets a call go on with `next`, or refuses it by throwing. */
export interface Middleware {
  process: (request: ActionRequest, next: Step) => Promise<ActionResult>;
}

/** What a call passes before it runs, from the outermost on, which gets a later one's refusal as a result. */
export class MinisMiddlewareChain {
  constructor(private readonly middlewares: readonly Middleware[]) {}

  process(request: ActionRequest, handler: Step) {
    const outermost = this.middlewares.reduceRight<Step>(
      (next, middleware) => async (passed) => {
        try {
          return await middleware.process(passed, next);
        } catch (error) {
          return { ok: false, error: errorRecord(error) };
        }
      },
      handler,
    );
    return outermost(request);
  }
}

/** A refusal, as the mini gets to know it. */
export class MinisMiddlewareError extends Error {
  override name = "MinisMiddlewareError";

  constructor(
    message: string,
    readonly code: "PERMISSION_DENIED" | "RATE_LIMIT_EXCEEDED",
    readonly middleware: string,
  ) {
    super(message);
  }
}

/** For minis that run elsewhere: an `Error` has nothing to show in JSON. */
export function errorRecord(error: unknown): ActionError {
  const { name, message = String(error), code, middleware } = Object(error) as Partial<ActionError>;
  return { name, message, code, middleware };
}
