import { Dimensions } from "react-native";
import { breakpointOf } from "@/core/breakpoints";
import { APP_VERSION, DEVICE_MODEL, OS_VERSION } from "@/core/build";
import { currentLanguageTag } from "@/core/i18n/translator";
import { deviceBrand, formattedPlatform } from "@/platform/device";

export const UserAgentTheme = { Dark: "dark", Light: "light" } as const;
export type UserAgentTheme = (typeof UserAgentTheme)[keyof typeof UserAgentTheme];

export const UserAgentSurface = {
  Checkout: "checkout",
  Storefront: "storefront",
  Support: "support",
  Agent: "agent",
} as const;
export type UserAgentSurface = (typeof UserAgentSurface)[keyof typeof UserAgentSurface];

const SIZE_CLASSES = { smallPhone: "small", phone: "phone", tablet: "tablet" };

/** How the app names itself in its own requests. */
export function getUserAgent() {
  const sizeClass = SIZE_CLASSES[breakpointOf(Dimensions.get("screen").width)];
  return [
    "Tovo App",
    APP_VERSION,
    formattedPlatform(),
    OS_VERSION,
    deviceBrand,
    DEVICE_MODEL,
    sizeClass,
  ].join("/");
}

/** What a web view adds to its own user agent, so that the page knows how the app looks around it. */
export function getWebviewUserAgent(
  attributes: {
    theme?: UserAgentTheme;
    fontScale?: number;
    surface?: UserAgentSurface;
    [name: string]: unknown;
  } = {},
) {
  const given = Object.entries({ ...attributes, locale: currentLanguageTag })
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${value}`);
  const app = ["Tovo App", APP_VERSION, formattedPlatform(), OS_VERSION, "WebView"].join("/");
  return given.length > 0 ? `${app} (${given.join(";")})` : app;
}
