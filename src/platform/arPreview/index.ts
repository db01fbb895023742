import { NativeModules, Platform } from "react-native";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { openInOtherApp } from "@/platform/otherApps";
import type { ARPreview } from "./types";

/** Only builds with its native half have one. */
const immersiveView: { isArSupported: (answer: (isSupported: boolean) => void) => void } | undefined =
  NativeModules.ImmersiveView;

/** Whether the phone can show a model in the room around it. */
export const isArSupported = () =>
  Platform.OS === "android"
    ? Promise.resolve(true)
    : new Promise<boolean>((resolve) =>
        immersiveView ? immersiveView.isArSupported(resolve) : resolve(false),
      );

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
