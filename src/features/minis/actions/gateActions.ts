import type { ActionResult } from "@app/minis-platform";
import type { Scope } from "@app/minis-platform/vocabulary";
import type { InMiniAppContextType } from "@/shop/minis/useMiniAppContext";
import { miniExists } from "../catalogue";
import { ConsentMiddleware } from "../consent/ConsentMiddleware";
import { MinisMiddlewareChain } from "../consent/middleware";
import { RateLimitMiddleware } from "../consent/RateLimitMiddleware";
import { createActionHandler } from "./createActionHandler";

/** What does the work of each action: gives its data, or throws. */
export type Operations<Actions> = {
  [name in keyof Actions]: Actions[name] extends (...args: infer Args) => Promise<ActionResult<infer Data>>
    ? (...args: Args) => Data | Promise<Data>
    : never;
};

// biome-ignore lint/suspicious/noExplicitAny: each operation takes what its action does.
export type AnyOperations = { [name: string]: (...args: any[]) => unknown };

/** Operations as a mini may call them. */
export type Gated<Given> = {
  [name in keyof Given]: Given[name] extends (...args: infer Args) => infer Data
    ? (...args: Args) => Promise<ActionResult<Awaited<Data>>>
    : never;
};

type Known = "encodedDevParams" | "grantedScopes" | "isRemote" | "mini" | "rateLimitConfig" | "uuid";

/** Of the mini's context. A block in a page has its handle alone, or `isRemote` too. */
export type GatedMini = Pick<InMiniAppContextType, "handle"> & Partial<Pick<InMiniAppContextType, Known>>;

interface Gatekeeper {
  /** Asked at each call, since what the user allows can change while a mini runs. */
  getMini: () => GatedMini;
  requestRuntimeConsent: (scope: Scope) => Promise<boolean>;
}

/**
 * The one way from a mini into the app, whatever it is written with. Each call passes limits and consent before it
 * runs, and each answers, also when it fails. In components take `useGatedActions`.
 */
export function gateActions<Given extends AnyOperations>(operations: Given, gatekeeper: Gatekeeper) {
  const { getMini, requestRuntimeConsent } = gatekeeper;
  const chain = new MinisMiddlewareChain([
    new RateLimitMiddleware(() => getMini().rateLimitConfig),
    new ConsentMiddleware({
      getMini,
      requestRuntimeConsent,
      userHasGrantedScope: (scope) => holdsScope(getMini(), scope),
    }),
  ]);
  const actions = Object.entries(operations).map(([name, operation]) => {
    const handler = createActionHandler(name, operation);
    const actionType = actionTypeOf(name);
    const action = (...args: unknown[]) => chain.process({ actionType }, () => handler(...args));
    return [name, action];
  });
  return Object.fromEntries(actions) as Gated<Given>;
}

/** In capitals, as a mini in a web page names it. */
export const actionTypeOf = (name: string) => name.replace(/([a-z])([A-Z])/g, "$1_$2").toUpperCase();

/**
 * Only minis that are web pages are granted scopes, one by one. Those that come with the app or from a developer's
 * computer hold all. A mini that nobody knows (any more) holds none but what it was granted.
 */
function holdsScope({ handle, isRemote, encodedDevParams, mini, grantedScopes }: GatedMini, scope: Scope) {
  const isWebPage = encodedDevParams || mini?.bundleUrl || !(isRemote || miniExists(handle));
  return !isWebPage || Boolean(grantedScopes?.some((granted) => granted.handle === scope));
}
