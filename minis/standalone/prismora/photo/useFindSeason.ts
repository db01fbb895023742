import { type Photo, type UploadedImage, useImageUpload } from "@app/minis-sdk";
import { withTimeout } from "es-toolkit/promise";
import { useRef } from "react";
import { useBackgroundRemover } from "./useBackgroundRemover";
import { usePalleteSeason } from "./usePalleteSeason";

/** So long, in milliseconds, a season that is known waits for the picture without its background. */
const PATIENCE = 20_000;

/** Gives the function that turns a photo into a result. It fails with what the user may read, and can be called again. */
export function useFindSeason(photo: Photo) {
  const { uploadImage } = useImageUpload();
  const { handleProcessRemoveBackground } = useBackgroundRemover();
  const { handleAnalyzeImage } = usePalleteSeason();

  /** Another try goes on with the same one: its analysis may be ready by then. */
  const begun = useRef<UploadedImage & { cutOut: Promise<string> }>(undefined);

  async function begin({ path, mime, size }: Photo) {
    try {
      const [uploaded] = await uploadImage([{ uri: path, mimeType: mime, fileSize: size }]);
      if (uploaded) return { ...uploaded, cutOut: handleProcessRemoveBackground(uploaded.imageUrl) };
    } catch (error) {
      console.log("The photo wasn't uploaded:", error);
    }
    throw new Error("Failed to upload your photo. Please try again.");
  }

  return async () => {
    begun.current ??= await begin(photo);
    const { imageUrl, resourceUrl, cutOut } = begun.current;
    const { paletteId, image } = await handleAnalyzeImage({ imageUrl, resourceUrl });
    return { paletteId, image: await withTimeout(() => cutOut, PATIENCE).catch(() => image) };
  };
}
