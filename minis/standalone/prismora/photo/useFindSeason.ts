import { type Photo, useImageUpload } from "@app/minis-sdk";
import { wait } from "../wait";
import { useBackgroundRemover } from "./useBackgroundRemover";
import { usePalleteSeason } from "./usePalleteSeason";

/** So long, in milliseconds, a season that is known waits for the picture without its background. */
const PATIENCE = 20_000;

/** Gives the function that turns a photo into a result. It fails with what the user may read. */
export function useFindSeason() {
  const { uploadImage } = useImageUpload();
  const { handleProcessRemoveBackground } = useBackgroundRemover();
  const { handleAnalyzeImage } = usePalleteSeason();

  async function upload({ path, mime, size }: Photo) {
    try {
      const [uploaded] = await uploadImage([{ uri: path, mimeType: mime, fileSize: size }]);
      if (uploaded) return uploaded;
    } catch (error) {
      console.log("The photo wasn't uploaded:", error);
    }
    throw new Error("Failed to upload your photo. Please try again.");
  }

  return async (photo: Photo) => {
    const { imageUrl, resourceUrl } = await upload(photo);
    const cutOut = handleProcessRemoveBackground(imageUrl);
    const { paletteId, image } = await handleAnalyzeImage({ imageUrl, resourceUrl });
    return { paletteId, image: await Promise.race([cutOut, wait(PATIENCE).then(() => image)]) };
  };
}
