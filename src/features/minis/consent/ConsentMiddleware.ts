import { ActionToScopesMapping, Scope } from "@app/minis-platform/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { keyValueStore } from "@/platform/keyValueStore";
import { getConsentStorageKey, type KeptMini } from "../storageKeys";
import { type ActionRequest, type Middleware, MinisMiddlewareError, type Step } from "./middleware";

/** The user is asked for these while the mini runs, too. */
const SENSITIVE_SCOPES_ARRAY: readonly Scope[] = [Scope.ORDERS];
const APPROVAL_LASTS_MS = 30 * 24 * 60 * 60 * 1000;

export class MinisDevModeConsentError extends MinisMiddlewareError {
  constructor(actionType: string, scope: Scope) {
    super(
      `Cannot call ${actionType}. Please ensure you added the ${scope} scope to the manifest and restart the dev server.`,
      "PERMISSION_DENIED",
      "ConsentMiddleware",
    );
  }
}

export class MinisProductionModeConsentError extends MinisMiddlewareError {
  constructor(actionType: string, scope: Scope) {
    super(`Cannot call ${actionType}. ${scope} scope not granted.`, "PERMISSION_DENIED", "ConsentMiddleware");
  }
}

interface Host {
  getMini: () => KeptMini;
  userHasGrantedScope: (scope: Scope) => boolean;
  /** Asks the user, and tells whether they agree. */
  requestRuntimeConsent: (scope: Scope) => Promise<boolean>;
}

/** Refuses what the user hasn't allowed the mini. */
export class ConsentMiddleware implements Middleware {
  private readonly questions = new Map<Scope, Promise<boolean>>();

  constructor(private readonly host: Host) {}

  async process(request: ActionRequest, next: Step) {
    const { actionType } = request;
    const scope = (ActionToScopesMapping as { [action: string]: Scope | undefined })[actionType];
    if (!scope) return next(request);
    if (!this.host.userHasGrantedScope(scope)) {
      const isDevMode = Boolean(this.host.getMini().encodedDevParams);
      throw new (isDevMode ? MinisDevModeConsentError : MinisProductionModeConsentError)(actionType, scope);
    }
    if (SENSITIVE_SCOPES_ARRAY.includes(scope) && !(await this.checkRuntimeConsent(scope))) {
      throw new MinisProductionModeConsentError(actionType, scope);
    }
    return next(request);
  }

  /** All calls that come while the user is being asked share the answer. */
  private checkRuntimeConsent(scope: Scope) {
    const running =
      this.questions.get(scope) ?? this.findConsent(scope).finally(() => this.questions.delete(scope));
    this.questions.set(scope, running);
    return running;
  }

  private async findConsent(scope: Scope) {
    const key = getConsentStorageKey({ ...this.host.getMini(), scope });
    const approvedAt = Number.parseInt((await keyValueStore.getItem(key).catch(report)) ?? "", 10);
    if (Date.now() - approvedAt < APPROVAL_LASTS_MS) return true;
    const isApproved = await this.host.requestRuntimeConsent(scope);
    if (isApproved) await keyValueStore.setItem(key, String(Date.now())).catch(report);
    return isApproved;
  }
}

/** Then the user is asked again, now or the next time. */
const report = (error: unknown) => void bugsnag.error(error);
