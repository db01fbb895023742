import { useMemo, useRef, useState } from "react";
import type { CanvasItem } from "../board";
import { useRemoveProductBackground } from "./backgroundRemoval";

interface Composition {
  findItem: (productId: string) => CanvasItem | undefined;
  updateItem: (productId: string, change: (item: CanvasItem) => CanvasItem) => void;
}

const getLoadingStateKey = (productId: string, mediaId: string) => `${productId} ${mediaId}`;

/** Which pictures the user wants without their backgrounds, and where those are. */
export function useBackgrounds({ findItem, updateItem }: Composition) {
  const removeBackground = useRemoveProductBackground();
  /** By media ids, as what follows. They outlive the items. */
  const cutOuts = useRef(new Map<string, string>()).current;
  const choices = useRef(new Map<string, boolean>()).current;
  const requests = useRef(new Set<string>()).current;
  const [runningRemovals, setRunningRemovals] = useState<readonly string[]>([]);

  const backgrounds = useMemo(() => {
    /** What an item gets of a picture when it is to show it. */
    function getMediaImageData(imageUrl: string, mediaId: string) {
      const cutOut = cutOuts.get(mediaId);
      const isCutOut = !!cutOut && choices.get(mediaId) === false;
      return {
        mediaId,
        imageUrl: isCutOut ? cutOut : imageUrl,
        originalImageUrl: isCutOut ? imageUrl : undefined,
        removedBackgroundImageUrl: cutOut,
        hasBackground: !isCutOut,
      };
    }

    const mark = (key: string, isRunning: boolean) =>
      setRunningRemovals((before) => [
        ...before.filter((running) => running !== key),
        ...(isRunning ? [key] : []),
      ]);

    /** Fails with words for the user. A background that is put back meanwhile stays. */
    async function toggleProductBackground(productId: string, hasBackground: boolean) {
      const { mediaId, imageUrl, originalImageUrl = imageUrl } = findItem(productId) ?? {};
      if (!mediaId || !originalImageUrl) throw new Error("Product or mediaId not found");
      const key = getLoadingStateKey(productId, mediaId);
      const show = () =>
        updateItem(productId, (item) =>
          item.mediaId === mediaId ? { ...item, ...getMediaImageData(originalImageUrl, mediaId) } : item,
        );
      choices.set(mediaId, hasBackground);
      if (hasBackground || cutOuts.has(mediaId)) {
        mark(key, false);
        show();
        return;
      }
      mark(key, true);
      if (requests.has(key)) return;
      requests.add(key);
      try {
        if (!removeBackground) throw new Error("Background removal service not available");
        const removal = await removeBackground({
          product_gid: productId,
          media_gid: mediaId,
          source_cdn_url: originalImageUrl,
        });
        if (removal.status !== "ready" || !removal.no_bg_image_cdn_url) {
          throw new Error("Failed to get background-removed image");
        }
        cutOuts.set(mediaId, removal.no_bg_image_cdn_url);
        show();
      } catch (error) {
        const isWanted = choices.get(mediaId) === false && findItem(productId)?.mediaId === mediaId;
        choices.set(mediaId, true);
        if (isWanted) throw wordsFor(error);
      } finally {
        requests.delete(key);
        mark(key, false);
      }
    }

    /** Of boards that are opened again. */
    function rememberCutOuts(items: readonly CanvasItem[]) {
      for (const { mediaId, removedBackgroundImageUrl, hasBackground = true } of items) {
        if (!mediaId || !removedBackgroundImageUrl) continue;
        cutOuts.set(mediaId, removedBackgroundImageUrl);
        choices.set(mediaId, hasBackground);
      }
    }

    return { getMediaImageData, toggleProductBackground, rememberCutOuts };
  }, [removeBackground, findItem, updateItem, cutOuts, choices, requests]);

  const isRemovingBackground = ({ id, mediaId = "" }: CanvasItem) =>
    runningRemovals.includes(getLoadingStateKey(id, mediaId));
  return { ...backgrounds, isRemovingBackground };
}

function wordsFor(error: unknown) {
  const message = error instanceof Error ? error.message : "";
  if (message.includes("still processing")) {
    return new Error("Background removal is taking longer than expected. Please try again later.", {
      cause: error,
    });
  }
  if (message.includes("Too many requests")) {
    return new Error("Too many background removal requests. Please wait a moment and try again.", {
      cause: error,
    });
  }
  return message ? error : new Error("Failed to remove background", { cause: error });
}
