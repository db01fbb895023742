import type { devModeRateLimits } from "@app/minis-platform/vocabulary";
import { type ActionRequest, type Middleware, MinisMiddlewareError, type Step } from "./middleware";

type Limits = typeof devModeRateLimits;

export class MinisRateLimitError extends MinisMiddlewareError {
  constructor(actionType: string, limit: number, windowMs: number) {
    super(
      `Rate limit exceeded for action ${actionType}. Max ${limit} calls per ${windowMs}ms`,
      "RATE_LIMIT_EXCEEDED",
      "RateLimitMiddleware",
    );
  }
}

/** Shows developers in time that their mini asks too often. Without limits all calls pass. */
export class RateLimitMiddleware implements Middleware {
  private readonly calls = new Map<string, number[]>();

  constructor(private readonly getLimits: () => Limits | undefined) {}

  async process(request: ActionRequest, next: Step) {
    const limits = this.getLimits();
    if (limits) this.count(request.actionType, limits);
    return next(request);
  }

  private count(actionType: string, { actionLimits, defaultLimit, skipActions, windowMs }: Limits) {
    if (skipActions.some((skipped) => skipped === actionType)) return;
    const limit = (actionLimits as { [action: string]: number })[actionType] ?? defaultLimit;
    const now = Date.now();
    const recent = (this.calls.get(actionType) ?? []).filter((time) => now - time < windowMs);
    if (recent.length >= limit) throw new MinisRateLimitError(actionType, limit, windowMs);
    this.calls.set(actionType, [...recent, now]);
  }
}
