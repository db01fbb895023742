import { IMAGE_PICKER_ERROR_CODE, type Photo, useErrorToast, useImagePicker } from "@app/minis-sdk";
import { useRef } from "react";
import { useAppNavigation } from "./useAppNavigation";

const { CAMERA_PERMISSION_ERROR, LIBRARY_PERMISSION_ERROR, PICKER_CANCELLED_ERROR } = IMAGE_PICKER_ERROR_CODE;

const faults: Partial<Record<string, string>> = {
  [CAMERA_PERMISSION_ERROR]: "Allow Tovo to use the camera in your phone’s settings.",
  [LIBRARY_PERMISSION_ERROR]: "Allow Tovo to see your photos in your phone’s settings.",
};

/** Gives the functions that begin a search with a photo. */
export function usePhotoSearch() {
  const navigation = useAppNavigation();
  const { openCamera, openPicker } = useImagePicker();
  const { showErrorToast } = useErrorToast();
  const isPicking = useRef(false);

  async function begin(open: () => Promise<Photo>) {
    // The picker gives a second press the first one's photo, which needs no second search.
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      const photo = await open();
      navigation.navigate("LoadingScreen", { photo });
    } catch (error) {
      const { code } = error as { code?: string };
      // Who has said no, to the mini or to the phone's picker, knows it.
      if (code === PICKER_CANCELLED_ERROR || /consent not granted/.test(String(error))) return;
      console.log("No photo was chosen:", error);
      const message = faults[code ?? ""] ?? "This photo can’t be used. Please try another one.";
      void showErrorToast({ message });
    } finally {
      isPicking.current = false;
    }
  }
  return { takePhoto: () => void begin(openCamera), choosePhoto: () => void begin(openPicker) };
}
