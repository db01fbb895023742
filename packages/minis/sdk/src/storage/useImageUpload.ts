import type { ActionResult } from "@app/minis-platform";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { useTovoActions } from "../host/TovoActionsProvider";
import { type ImageToUpload, uploadFileToGCS } from "./uploadFileToGCS";

export interface UploadedImage {
  id: string;
  imageUrl: string;
  resourceUrl: string;
}

const ATTEMPTS = 30;
const PAUSE = 1000;

/** Brings a picture from the phone to the app's server, which gives it an address. */
export function useImageUpload() {
  const { createImageUploadLink, completeImageUpload } = useTovoActions();
  return useActions(() => ({
    async uploadImage(images: readonly ImageToUpload[]): Promise<UploadedImage[]> {
      const [image] = images;
      if (images.length > 1) throw new Error("Multiple image upload is not supported yet");
      if (!image) throw new Error("There is no image to upload");
      const { mimeType, fileSize } = image;
      const { targets } = dataOf(await createImageUploadLink({ input: [{ mimeType, fileSize }] }));
      const [target] = targets ?? [];
      if (!target) throw new Error("There is no place to upload the image to");
      const { error } = await uploadFileToGCS(image, target);
      if (error) throw new Error(error);

      const { resourceUrl } = target;
      for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
        const { files } = dataOf(await completeImageUpload({ resourceUrls: [resourceUrl] }));
        const [file] = files ?? [];
        if (file?.fileStatus === "READY" && file.image) {
          return [{ id: file.id, imageUrl: file.image.url, resourceUrl }];
        }
        await sleep(PAUSE);
      }
      throw new Error("Image upload completion timed out");
    },
  })).send;
}

/** Some versions of the app answer a refusal as if it were a success. */
function dataOf<Data extends object>(result: ActionResult<Data & { error?: unknown }>): Partial<Data> {
  const error = result.ok ? result.data?.error : result.error;
  if (!error) return result.data ?? {};
  throw new Error(typeof error === "string" ? error : (error as Error).message);
}
