import { minisFetch, type Photo, useFalAi } from "@app/minis-sdk";
import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";
import { getTodayString } from "../outfits/dates";
import { dataAddressOf } from "./dataAddressOf";

export type CutOut = Pick<Photo, "path" | "mime" | "size">;

interface ImageProcessing {
  /** The day of the next outfit, as chosen in the calendar. */
  outfitDate: string;
  setOutfitDate: (date: string) => void;
  /** The photo that becomes an outfit. */
  capturedImage?: Photo;
  setCapturedImage: (photo: Photo) => void;
  /** The same without its background. */
  processedImage?: CutOut;
  /** Tells whether the processed picture is there; false when another photo has taken the place of this one. */
  processImage: () => Promise<boolean>;
  resetProcessingState: () => void;
}

const ImageProcessingContext = createContext<ImageProcessing | null>(null);

/** The mini may ask 50 times a minute how far its jobs are. */
const POLL_INTERVAL = 1500;

export function ImageProcessingProvider({ children }: { children: ReactNode }) {
  const fal = useFalAi();
  const [outfitDate, setOutfitDate] = useState(getTodayString);
  const [images, setImages] = useState<Pick<ImageProcessing, "capturedImage" | "processedImage">>({});
  /** What is processed at the moment: results of others come too late. */
  const wanted = useRef<Photo>(undefined);

  const value = useMemo(() => {
    const { capturedImage } = images;
    function want(photo: Photo | undefined) {
      wanted.current = photo;
      setImages({ capturedImage: photo });
    }

    async function removeBackground(photo: Photo): Promise<CutOut> {
      const { data: result } = await fal.subscribe<{ image?: { url?: string } }>("fal-ai/birefnet/v2", {
        input: { image_url: `data:${photo.mime};base64,${photo.data}` },
        pollInterval: POLL_INTERVAL,
        onQueueUpdate() {
          // Its questions would count against the limit of the one that is wanted now.
          if (wanted.current !== photo) throw new Error("Another photo has taken its place");
        },
      });
      if (!result.image?.url) throw new Error("No picture came back");
      // The service forgets its files after some days.
      return dataAddressOf(await minisFetch(result.image.url));
    }

    return {
      ...images,
      outfitDate,
      setOutfitDate,
      setCapturedImage: want,
      resetProcessingState: () => want(undefined),
      async processImage() {
        if (!capturedImage) return false;
        try {
          const processedImage = await removeBackground(capturedImage);
          if (wanted.current !== capturedImage) return false;
          setImages({ capturedImage, processedImage });
          return true;
        } catch (error) {
          if (wanted.current !== capturedImage) return false;
          throw /^HTTP 429/.test((error as Error).message)
            ? new Error("Those were many photos at once. Please try again in a few minutes.", {
                cause: error,
              })
            : error;
        }
      },
    };
  }, [fal, images, outfitDate]);
  return <ImageProcessingContext value={value}>{children}</ImageProcessingContext>;
}

export function useImageProcessing(): ImageProcessing {
  const value = useContext(ImageProcessingContext);
  if (!value) throw new Error("useImageProcessing must be used within ImageProcessingProvider");
  return value;
}
