import { type Photo, useImagePicker, usePhotoErrorToast } from "@app/minis-sdk";
import { useAppNavigation } from "../useAppNavigation";
import { useImageProcessing } from "./ImageProcessingProvider";

/** All of the photo: a square would cut off head and shoes. */
const options = { crop: undefined, longestSide: 1536 } as const;

/** Gives the functions that begin an outfit with a photo. */
export function useOutfitPhoto() {
  const navigation = useAppNavigation();
  const { openCamera, openPicker } = useImagePicker();
  const showPhotoError = usePhotoErrorToast();
  const { setCapturedImage } = useImageProcessing();

  async function begin(photo: Promise<Photo>) {
    try {
      setCapturedImage(await photo);
      navigation.navigate("Calendar.ProcessingImage");
    } catch (error) {
      showPhotoError(error);
    }
  }
  return {
    takePhoto: () => void begin(openCamera(options)),
    choosePhoto: () => void begin(openPicker(options)),
  };
}
