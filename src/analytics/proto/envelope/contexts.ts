import type { ObservabilityApplication, ScreenDimensions, UpdateGlobalsValues } from "@/observability/types";
import { createGlobalId, createNewGlobalId } from "./globalIds";
import { Proto } from "./messages";

const { Context } = Proto.Corvane.Event;

const BUILD_TYPES: Record<string, string> = {
  development: "BUILD_TYPE_DEVELOPMENT",
  internal: "BUILD_TYPE_INTERNAL",
  release: "BUILD_TYPE_RELEASE",
};

/** The app itself, or one of its flavours: "Tovo" or "Tovo (Staging)". */
export const isTovoApp = ({ name }: ObservabilityApplication) => /^Tovo( \(.+\))?$/.test(name);

export const getSourceFromApplication = (application: ObservabilityApplication) =>
  isTovoApp(application) ? "EVENT_APP_TOVO" : "EVENT_APP_UNSPECIFIED";

/** Which app on which device, and where in it the user is. */
export function createClientContext(
  application: ObservabilityApplication,
  globals: UpdateGlobalsValues,
  createdTimeMs: number,
) {
  return Context.createClient({
    admin: null,
    browser: null,
    tokens: Context.createClientTokens({
      pageViewToken: globals.currentScreen?.token ?? null,
      tabToken: null,
      sessionToken: globals.tokens.session ?? null,
      openId: globals.tokens.foreground ?? null,
    }),
    native: createNativeContext(application, globals),
    message: Context.createClientMessage({
      createdAt: new Date(createdTimeMs).toISOString(),
      sentAt: null as string | null,
      id: createNewGlobalId(),
    }),
    view: null,
    tovoApp: null,
  });
}

function createNativeContext(application: ObservabilityApplication, globals: UpdateGlobalsValues) {
  const { currentScreen, screenDimensions } = globals;
  return Context.createClientNative({
    bundleIdentifier: application.bundleIdentifier,
    screenName: currentScreen?.name ?? null,
    screenOrientation: orientationOf(screenDimensions),
    screenWidth: screenDimensions?.width ?? null,
    screenHeight: screenDimensions?.height ?? null,
    isForeground: null,
    ...getBuildVersionParts(application.buildVersion),
    buildNumber: application.buildNumber,
    buildType: BUILD_TYPES[application.buildType] ?? "BUILD_TYPE_OTHER",
    operatingSystem: application.os,
    operatingSystemVersion: application.osVersion,
    obfuscatedOperatingSystemVersion: null,
    deviceManufacturer: application.deviceManufacturer || null,
    deviceModel: application.deviceModel || null,
    webviewHref: null,
    screenParams: getScreenParamsFromRecord(currentScreen?.params),
    locale: application.deviceLocale,
  });
}

function orientationOf(dimensions?: ScreenDimensions) {
  if (!dimensions) return "SCREEN_ORIENTATION_UNSPECIFIED";
  return dimensions.width > dimensions.height
    ? "SCREEN_ORIENTATION_LANDSCAPE"
    : "SCREEN_ORIENTATION_PORTRAIT";
}

export function getBuildVersionParts(version: unknown) {
  const parts = typeof version === "string" ? version.split(".") : [];
  const part = (index: number) => Number.parseInt(parts[index] ?? "", 10) || 0;
  return { buildVersionMajor: part(0), buildVersionMinor: part(1), buildVersionPatch: part(2) };
}

export function getScreenParamsFromRecord(params?: Record<string, unknown>) {
  if (!params) return null;
  return Object.entries(params).map(([key, value]) => ({
    key,
    value: typeof value === "string" ? value : JSON.stringify(value),
  }));
}

export const createRezeContext = ({ ids }: UpdateGlobalsValues) =>
  ids.reze ? Context.createReze({ id: createGlobalId(ids.reze) }) : null;

export const createOrganizationContext = ({ ids }: UpdateGlobalsValues) =>
  ids.organization ? Context.createOrganization({ id: createGlobalId(ids.organization) }) : null;

export function createUserContext(application: ObservabilityApplication, { ids }: UpdateGlobalsValues) {
  return Context.createSourceUser({
    adminUser: null,
    customer: null,
    device: null,
    deviceInstall: ids.device_install ? { id: String(ids.device_install) } : null,
    identityAccount: null,
    multiTrack: null,
    tovoAccount: isTovoApp(application)
      ? { uuid: ids.account ? String(ids.account) : null, userId: createGlobalId(ids.user) }
      : null,
    tovoPayUser: null,
    corvaneEmployee: null,
  });
}
