import { requireOptionalNativeModule } from "expo";
import { Platform } from "react-native";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { openInOtherApp } from "@/platform/otherApps";
import type { ARPreview } from "./types";

/** Its native half is in `modules/immersive-view`. Android needs none. */
const immersiveView = requireOptionalNativeModule<{ isArSupported: () => Promise<boolean> }>("ImmersiveView");

/** Whether the phone can show a model in the room around it. */
export const isArSupported = async () =>
  Platform.OS === "android" || ((await immersiveView?.isArSupported()) ?? false);

/** Resolves once the phone's own viewer opens. */
export async function launchARPreview({ android, urls }: ARPreview): Promise<void> {
  if (Platform.OS !== "android") {
    // It is done when the user comes back.
    void openInAppBrowser(urls.usdz);
    return;
  }
  const { mode, resizable } = android;
  const model = new URLSearchParams({ file: urls.glb, mode, resizable: String(resizable) });
  await openInOtherApp(`https://arvr.google.com/scene-viewer/1.0?${model}`);
}
