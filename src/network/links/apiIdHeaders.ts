import { BUILD_IDENTIFIER } from "@/core/build";
import { platform } from "@/platform/device";

let spoofedAppVersion: string | null = null;

/** For developers: requests name this version as the app's, until it is null again. */
export function setSpoofedAppVersion(version: string | null) {
  spoofedAppVersion = version;
}

/** The headers by which the server knows the app that asks. */
export const getApiIdHeaders = async (): Promise<Record<string, string>> => ({
  "X-App-Version": spoofedAppVersion ?? BUILD_IDENTIFIER,
  "X-App-Platform": platform,
});
