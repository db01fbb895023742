import type { RefObject } from "react";
import type { HostInstance } from "react-native";
import { useActions } from "@/core/state/hooks";
import { capturePicture } from "@/platform/viewCapture";
import type { PictureOptions } from "@/platform/viewCapture/types";
import { useReportInteraction } from "../host/useReportInteraction";

/** Gives the function that makes a picture of a view. Its address is good for views, uploads and sharing. */
export function useCaptureRefScreenshot() {
  const reportInteraction = useReportInteraction();
  return useActions(() => ({
    async capture(view: RefObject<HostInstance | null>, options?: PictureOptions): Promise<string> {
      // Without one, the whole screen would be captured.
      if (!view.current) throw new Error("There is no view to capture");
      const address = await capturePicture(view.current, options);
      reportInteraction({ interactionType: "screenshot_ref_captured" });
      return address;
    },
  })).send.capture;
}

/** The same for the whole screen. */
export function useCaptureScreenshot() {
  const reportInteraction = useReportInteraction();
  return useActions(() => ({
    async capture(): Promise<string> {
      const address = await capturePicture(undefined);
      reportInteraction({ interactionType: "screenshot_screen_captured" });
      return address;
    },
  })).send.capture;
}
