import { getMinisPlatformVersions } from "@app/minis-platform";
import { headersLink } from "./headersLink";

const openMinis = new Set<{ handle: string }>();

/** Every request names the mini that was opened last, until it is closed with the function that this gives. */
export function setOpenMini(handle: string) {
  const mini = { handle };
  openMinis.add(mini);
  return () => void openMinis.delete(mini);
}

/** Its handle. For what stands above all minis, and so finds none around itself. */
export const getOpenMini = () => [...openMinis].at(-1)?.handle;

export const miniAppLink = headersLink(() => ({ "X-MiniAppID": getOpenMini() }));

export const minisPlatformVersionLink = headersLink(() => ({
  "X-Tovo-Minis-Platform-Versions": getMinisPlatformVersions(),
}));
