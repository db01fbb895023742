import { useErrorToast, useImageUpload } from "@app/minis-sdk";
import type { CutOut } from "./ImageProcessingProvider";

export function useImageUploadService() {
  const { uploadImage } = useImageUpload();
  const { showErrorToast } = useErrorToast();
  return {
    /** Gives the picture's address on the app's server, for good. The user is told of a failure, and it rejects. */
    async uploadImageToTovo({ path, mime, size }: CutOut): Promise<string> {
      try {
        if (!path) throw new Error("Local image URI is required");
        const [uploaded] = await uploadImage([{ uri: path, mimeType: mime, fileSize: size }]);
        if (!uploaded?.imageUrl) throw new Error("No image URL received from upload");
        return uploaded.imageUrl;
      } catch (cause) {
        const { message } = cause as Error;
        void showErrorToast({ message: `Error uploading image: ${message}` });
        throw new Error(`Failed to upload image: ${message}`, { cause });
      }
    },
  };
}
