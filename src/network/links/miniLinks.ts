import { getMinisPlatformVersions } from "@app/minis-platform";
import { headersLink } from "./headersLink";

let openMini: string | undefined;

/** Every request names the open mini's handle, until this is called with nothing. */
export function setOpenMini(handle?: string) {
  openMini = handle;
}

export const miniAppLink = headersLink(() => ({ "X-MiniAppID": openMini || undefined }));

export const minisPlatformVersionLink = headersLink(() => ({
  "X-Tovo-Minis-Platform-Versions": getMinisPlatformVersions(),
}));
