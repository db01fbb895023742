import { useRef } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseInt } from "@/core/lib/integers";
import { useActions, useConst } from "@/core/state/hooks";
import { isImageContentType } from "./mediaItems";
import type { PausableMediaItem, PlayRequest } from "./usePausableMedia";

export interface ViewedMedia {
  id: string;
  mediaType: string;
  itemIndex: number;
}

interface Product {
  productId: string;
  brokerId: string;
}

/** Reports each picture and video once for each page that shows it. */
export function useMediaImpressionTracking({
  productId,
  brokerId,
  listSize,
}: Product & { listSize: number }) {
  const { reportEvent } = useQuillet();
  const { pageViewUuid } = usePageViewUuid();
  const seen = useRef(new Set<string>());
  const { send } = useActions(() => ({
    onMediaItemVisible({ id, mediaType, itemIndex }: ViewedMedia, pageType: string) {
      const key = `${pageType} ${id}`;
      if (seen.current.has(key)) return;
      seen.current.add(key);
      reportEvent({
        type: "product_details_media_impression",
        pageType,
        mediaId: id,
        mediaType,
        productId,
        pageViewUuid,
        listSize,
        itemIndex,
        brokerId: safeParseInt(brokerId),
      });
    },
  }));
  return send;
}

/** Gives the function that tells of a video that was started or stopped. */
export function useProductVideoInteractionReporter({ productId, brokerId }: Product) {
  const { videoPlayerEvent } = useBuyerEvent();
  const { send } = useActions(() => ({
    report: (videoId: string, action: "play" | "pause") =>
      videoPlayerEvent({
        action: action === "play" ? "VIDEO_ACTION_STARTED" : "VIDEO_ACTION_PAUSED",
        videoId,
        rezeId: brokerId,
        products: [{ productId }],
      }),
  }));
  return send.report;
}

interface Options extends Product {
  playVideo: (request: PlayRequest) => void;
  pauseVideo: (request: PlayRequest) => void;
  onMediaViewed?: (media: ViewedMedia) => void;
}

interface Shown {
  item: PausableMediaItem;
  index?: number | null;
  isViewable: boolean;
}
interface Report {
  viewableItems: readonly Shown[];
  changed: readonly Shown[];
}

/** What a list of media does as its items come into view: videos play there, and nowhere else. */
export function useMediaImpressionEvents({ playVideo, pauseVideo, onMediaViewed, ...product }: Options) {
  const onAfterInteraction = useProductVideoInteractionReporter(product);
  const { send } = useActions(() => ({
    onViewableItemsChanged({ viewableItems, changed }: Report) {
      for (const { item, isViewable } of changed) {
        if (isImageContentType(item)) continue;
        const change = isViewable ? playVideo : pauseVideo;
        change({ id: item.id, invokedBy: "auto", onAfterInteraction });
      }
      for (const { item, index } of viewableItems) {
        if (typeof index !== "number") continue;
        const mediaType = item.mediaContentType?.toLowerCase() ?? "";
        onMediaViewed?.({ id: item.id, mediaType, itemIndex: index });
      }
    },
  }));
  return useConst(() => ({
    onViewableItemsChanged: send.onViewableItemsChanged,
    viewabilityConfig: { itemVisiblePercentThreshold: 50 },
  }));
}
