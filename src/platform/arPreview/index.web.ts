import type { ARPreview } from "./types";

/** Browsers know no room. */
export const isArSupported = async () => false;

export async function launchARPreview(_: ARPreview): Promise<void> {
  throw new Error("There is no AR preview in a browser");
}
