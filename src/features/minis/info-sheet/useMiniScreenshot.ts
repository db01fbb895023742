/*
 * Asks the server for an upload address, captures the mini's view and posts the picture there.
 * Every failure that is caught ends in an empty string instead of an exception, so a report can go
 * on without its picture.
 */
import { type RefObject, useCallback } from "react";
import type { HostInstance } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { useMutation } from "@/network/hooks/useMutation";
import { filePart } from "@/platform/imagePicker";
import { capturePicture } from "@/platform/viewCapture";
import { useToast } from "@/shared/components/toast/useToast";
import { ScreenshotUploadUrlCreateDocument } from "./contentReport.generated";

export type MiniAppRef = RefObject<HostInstance | null>;

interface Shown {
  miniHandle: string;
  scopedEntityId?: string;
}

/** Gives what hands the server a picture of the mini. It answers the picture's address, or "" without one. */
export function useMiniScreenshot(miniAppRef: MiniAppRef | undefined) {
  const [createPlace] = useMutation(ScreenshotUploadUrlCreateDocument);
  const { showError } = useToast();
  return useCallback(
    async (shown: Shown): Promise<string> => {
      const view = miniAppRef?.current;
      // No view means no picture was possible, so no request is made and no error is shown.
      if (!view) return "";
      try {
        const { data } = await createPlace({ variables: shown });
        const { signedUrl, url, userErrors } = data?.minisScreenshotUploadUrlCreate ?? {};
        // Checked before the capture: without both addresses there is no use in taking a picture.
        if (userErrors?.length || !signedUrl || !url) {
          showError();
          return "";
        }
        const path = await capturePicture(view);
        const form = new FormData();
        form.append("file", await filePart({ path, mime: "image/png" }, String(Date.now())));
        const { ok, status } = await fetch(signedUrl, { method: "POST", body: form });
        // fetch doesn't reject on an HTTP error such as 403, so this takes it to the catch below.
        if (!ok) throw new Error(`The mini's picture was refused with ${status}`);
        return url;
      } catch (error) {
        bugsnag.error(error);
        showError();
        return "";
      }
    },
    [miniAppRef, createPlace, showError],
  );
}
