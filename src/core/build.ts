import { Platform } from "react-native";
import * as Device from "@/platform/device/hardware";
import { expo as app } from "../../app.json";

/** "Gray" internal development, "Green" staging, "Purple" production, "Minis" for partners who write minis. */
export const INTERNAL_FLAVOUR: string = process.env.EXPO_PUBLIC_FLAVOUR ?? "Gray";

export const isGrayApp = () => INTERNAL_FLAVOUR === "Gray";
export const isGreenApp = () => INTERNAL_FLAVOUR === "Green";
export const isPurpleApp = () => INTERNAL_FLAVOUR === "Purple";
export const isMinisPartnerApp = () => INTERNAL_FLAVOUR === "Minis";
export const isPublicFacingApp = () => isPurpleApp() || isMinisPartnerApp();

/** Built for journeys that a machine drives: pop-ups that come by themselves would be in its way. */
export const isTovoE2E = () => process.env.EXPO_PUBLIC_E2E === "true";

const reportedFlavours: Record<string, string> = {
  Gray: "development",
  Green: "internal",
  Purple: "release",
};

export const BUILD_IDENTIFIER: string = process.env.EXPO_PUBLIC_BUILD_IDENTIFIER ?? app.version;
export const APP_NAME: string = app.name;
export const APP_VERSION: string = app.version;
export const BUILD_NUMBER: string = process.env.EXPO_PUBLIC_BUILD_NUMBER ?? "1";
export const BUILD_FLAVOUR: string = reportedFlavours[INTERNAL_FLAVOUR] ?? "Unknown";
export const BUNDLE_IDENTIFIER: string =
  Platform.OS === "android" ? app.android.package : app.ios.bundleIdentifier;
export const OS_VERSION: string = Device.osVersion ?? "";
export const DEVICE_MANUFACTURER: string = Device.manufacturer ?? "";
export const DEVICE_MODEL: string = Device.modelName ?? "";
