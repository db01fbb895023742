import { useActions } from "@/core/state/hooks";
import { IMAGE_PICKER_ERROR_CODE } from "@/platform/imagePicker/types";
import { useErrorToast } from "../events/useErrorSurfaces";

const { CAMERA_PERMISSION_ERROR, LIBRARY_PERMISSION_ERROR, PICKER_CANCELLED_ERROR } = IMAGE_PICKER_ERROR_CODE;

const messages: Partial<Record<string, string>> = {
  [CAMERA_PERMISSION_ERROR]: "Allow Tovo to use the camera in your phone’s settings.",
  [LIBRARY_PERMISSION_ERROR]: "Allow Tovo to see your photos in your phone’s settings.",
};

/** Gives the function that tells the shopper why `useImagePicker` brought no photo. */
export function usePhotoErrorToast() {
  const { showErrorToast } = useErrorToast();
  const { send } = useActions(() => ({
    showPhotoError(error: unknown) {
      const { code = "" } = error as { code?: string };
      console.log("No photo was chosen:", error);
      // Who has said no, to the mini or to the phone's picker, knows it.
      if (code === PICKER_CANCELLED_ERROR || /consent not granted/.test(String(error))) return;
      const message = messages[code] ?? "This photo can’t be used. Please try another one.";
      void showErrorToast({ message });
    },
  }));
  return send.showPhotoError;
}
