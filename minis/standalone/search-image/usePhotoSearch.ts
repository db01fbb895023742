import { type Photo, useImagePicker, usePhotoErrorToast } from "@app/minis-sdk";
import { useRef } from "react";
import { useAppNavigation } from "./useAppNavigation";

/** Gives the functions that begin a search with a photo. */
export function usePhotoSearch() {
  const navigation = useAppNavigation();
  const { openCamera, openPicker } = useImagePicker();
  const showPhotoError = usePhotoErrorToast();
  const isPicking = useRef(false);

  async function begin(open: () => Promise<Photo>) {
    // The picker gives a second press the first one's photo, which needs no second search.
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      const photo = await open();
      navigation.navigate("LoadingScreen", { photo });
    } catch (error) {
      showPhotoError(error);
    } finally {
      isPicking.current = false;
    }
  }
  return { takePhoto: () => void begin(openCamera), choosePhoto: () => void begin(openPicker) };
}
