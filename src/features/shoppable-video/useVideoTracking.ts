import { useRef } from "react";
import type { VideoAction } from "@/analytics/buyerEvents/actions";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { useActions } from "@/core/state/hooks";
import { videoEventStore } from "./videoEventStore";

interface VideoInformation {
  videoId: string;
  videoSource?: string;
  videoQuality?: string;
  videoUrl?: string;
  rezeId?: string;
  rezeName?: string;
  products?: readonly unknown[];
  pagePosition: number;
  pageSize: number;
}

interface Playback {
  playbackPositionMs?: number;
  videoDurationMs?: number;
}

/** Reports what the user watches of a video, each time with the stretch since playback last began. */
export function useVideoTracking(
  discoveryMethod: string | undefined,
  previousVideoId: string | undefined,
  { videoUrl, rezeName, ...video }: VideoInformation,
) {
  const { videoPlayerEvent } = useBuyerEvent();
  const isStaff = useHasAccessToStaffScreen();
  const segmentStart = useRef(0);

  const { send } = useActions(() => ({
    trackEvent(action: VideoAction, { playbackPositionMs, videoDurationMs }: Playback = {}) {
      const position = playbackPositionMs ?? 0;
      if (action === "VIDEO_ACTION_STARTED" || action === "VIDEO_ACTION_RESUMED") {
        segmentStart.current = position;
      }
      const [start, end] = segmentOf(action, segmentStart.current, position, videoDurationMs);
      const event = {
        ...video,
        action,
        videoDurationMs,
        playbackPositionMs,
        previousVideoId,
        segmentStartPositionMs: start,
        segmentEndPositionMs: end,
        // The user can have gone back to before the start.
        watchDurationMs: Math.max(0, end - start),
        discoveryMethod,
        products: video.products ?? [],
        pageNumber: 1,
      };
      videoPlayerEvent(event);
      if (isStaff) {
        videoEventStore.addEvent({ ...event, timestamp: new Date().toISOString(), videoUrl, rezeName });
      }
    },
  }));
  return send;
}

function segmentOf(action: VideoAction, start: number, position: number, duration = position) {
  switch (action) {
    case "VIDEO_ACTION_STARTED":
    case "VIDEO_ACTION_RESUMED":
    case "VIDEO_ACTION_PAUSED":
    case "VIDEO_ACTION_SKIPPED":
    case "VIDEO_ACTION_EXITED":
      return [start, position] as const;
    case "VIDEO_ACTION_ENDED":
      return [start, duration] as const;
    default:
      return [0, 0] as const;
  }
}
