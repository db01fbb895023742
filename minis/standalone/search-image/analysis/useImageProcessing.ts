import { checkTrustedDomain, copyPhoto, type Photo, useFalAi, useMountedRef } from "@app/minis-sdk";
import { withTimeout } from "es-toolkit/promise";
import { useState } from "react";
import type { Analysis } from "../types";
import { dataUrlOf, IMAGE_SEGMENTATION_PROMPT, MODEL } from "./model";
import { extractMaskUrl, extractSearchQueries } from "./readAnswer";

/** In milliseconds. The service takes 69 questions in 70 seconds, and is asked once a second. */
const POLL_INTERVAL = 1000;
const PATIENCE = 60_000;

/** In pixels. */
const MASK_SIZE = 512;

interface Answer {
  output?: string;
  masks?: { url?: string }[];
}

/** Finds out what a photo shows. */
export function useImageProcessing({ data = "" }: Photo) {
  const fal = useFalAi();
  const [status, setStatus] = useState<"IN_QUEUE" | "IN_PROGRESS">("IN_QUEUE");
  const isOpen = useMountedRef();

  /** Fails when the service does, and when it takes too long. */
  async function processImage(): Promise<Analysis> {
    let isLate = false;
    const job = () =>
      fal.subscribe<Answer | null>(MODEL, {
        input: { prompt: IMAGE_SEGMENTATION_PROMPT, image_url: dataUrlOf(data) },
        mode: "polling",
        pollInterval: POLL_INTERVAL,
        onQueueUpdate(update) {
          if (isLate || !isOpen.current) throw new Error("Nobody waits for this photo any more");
          if (update.status === "IN_PROGRESS") setStatus("IN_PROGRESS");
        },
      });
    const { data: answer } = await withTimeout(job, PATIENCE).finally(() => {
      isLate = true;
    });
    const searchQueries = extractSearchQueries(answer?.output);
    return { searchQueries, maskUrl: await copyMask(extractMaskUrl(answer)) };
  }
  return { processImage, status };
}

/** The service deletes its masks after a week, and a search is kept for longer. Without a copy there is no mask. */
async function copyMask(address: string) {
  if (!address || !checkTrustedDomain(address)) return "";
  try {
    const { mime, data } = await copyPhoto(address, { longestSide: MASK_SIZE, withData: true });
    return data ? `data:${mime};base64,${data}` : "";
  } catch (error) {
    console.log("The photo is shown as it is:", error);
    return "";
  }
}
