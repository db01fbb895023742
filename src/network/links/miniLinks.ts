import { headersLink } from "./headersLink";

/** The versions of the minis platform that the app implements, separated by commas. */
export const MINIS_PLATFORM_VERSIONS = "0.8.0";

let openMini: string | undefined;

/** Every request names the open mini's handle, until this is called with nothing. */
export function setOpenMini(handle?: string) {
  openMini = handle;
}

export const miniAppLink = headersLink(() => ({ "X-MiniAppID": openMini || undefined }));

export const minisPlatformVersionLink = headersLink(() => ({
  "X-Tovo-Minis-Platform-Versions": MINIS_PLATFORM_VERSIONS,
}));
