import { Scope } from "@app/minis-platform/vocabulary";
import type { MiniScopeEnum } from "@app/schema";

/** A right over the user's data. */
export interface ScopeData {
  /** As manifests name it, such as shops:follows:read. */
  handle: string;
}

export const ConsentStatus = {
  Granted: "granted",
  /** The mini wants none of the user's data. */
  NotRequired: "notRequired",
  /** The user has still to be asked. */
  Required: "required",
} as const;

export type ConsentStatus = (typeof ConsentStatus)[keyof typeof ConsentStatus];

/** No action needs the others, or they are newer than the app: it can't tell the user what they are. */
export const isKnownScope = (name: MiniScopeEnum): name is keyof typeof Scope => Object.hasOwn(Scope, name);

export const scopeDataListFromGraphQL = (
  scopes: readonly { name: MiniScopeEnum }[] | null | undefined,
): ScopeData[] => (scopes ?? []).flatMap(({ name }) => (isKnownScope(name) ? [{ handle: Scope[name] }] : []));

export const scopeDataFromManifest = (handles: readonly string[] | undefined): ScopeData[] =>
  (handles ?? []).map((handle) => ({ handle }));

export const getScopeHandles = (scopes: readonly ScopeData[]) => scopes.map(({ handle }) => handle);

export function statusFromScopeData(required: readonly ScopeData[], granted: readonly ScopeData[]) {
  if (!required.length) return ConsentStatus.NotRequired;
  const handles = new Set(getScopeHandles(granted));
  return required.every(({ handle }) => handles.has(handle)) ? ConsentStatus.Granted : ConsentStatus.Required;
}
