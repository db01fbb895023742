import { IMAGE_PICKER_ERROR_CODE, type Photo, useErrorToast, useImagePicker } from "@app/minis-sdk";
import { useAppNavigation } from "../useAppNavigation";
import { useImageProcessing } from "./ImageProcessingProvider";

const { CAMERA_PERMISSION_ERROR, LIBRARY_PERMISSION_ERROR, PICKER_CANCELLED_ERROR } = IMAGE_PICKER_ERROR_CODE;

const faults: Partial<Record<string, string>> = {
  [CAMERA_PERMISSION_ERROR]: "Allow Tovo to use the camera in your phone’s settings.",
  [LIBRARY_PERMISSION_ERROR]: "Allow Tovo to see your photos in your phone’s settings.",
};

/** All of the photo: a square would cut off head and shoes. */
const options = { crop: undefined, longestSide: 1536 } as const;

/** Gives the functions that begin an outfit with a photo. */
export function useOutfitPhoto() {
  const navigation = useAppNavigation();
  const { openCamera, openPicker } = useImagePicker();
  const { showErrorToast } = useErrorToast();
  const { setCapturedImage } = useImageProcessing();

  async function begin(photo: Promise<Photo>) {
    try {
      setCapturedImage(await photo);
      navigation.navigate("Calendar.ProcessingImage");
    } catch (error) {
      const { code } = error as { code?: string };
      console.log("No photo was chosen:", error);
      // Who has said no, to the mini or to the phone's picker, knows it.
      if (code === PICKER_CANCELLED_ERROR || /consent not granted/.test(String(error))) return;
      void showErrorToast({
        message: faults[code ?? ""] ?? "This photo can’t be used. Please try another one.",
      });
    }
  }
  return {
    takePhoto: () => void begin(openCamera(options)),
    choosePhoto: () => void begin(openPicker(options)),
  };
}
