/*
 * Shows films in a pager, holds one mute state for them all and reports when a film has loaded or
 * played to its end. The list and the active index belong to the parent. A swipe passes the new
 * index up through setActiveIndex, while the pager itself is given only the index from the first
 * render.
 */
import { Box } from "@app/minis-legacy-sdk";
import { mayPlaySound, VideoPager } from "@app/minis-legacy-sdk/templates";
import { useRef, useState } from "react";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { getVideoBadgesList } from "../overlays/getVideoBadgesList";
import { keyOf, type VideoRecord } from "../videos/records";
import { getIsPermanentlyMuted } from "./permanentlyMuted";
import { VideoPlayerItem } from "./VideoPlayerItem";

interface Props {
  videos: readonly VideoRecord[];
  activeIndex: number;
  setActiveIndex: (index: number) => void;
  handleHasReachedEnd?: () => unknown;
  /** In films: so many may still follow when it asks for more. */
  endReachedThreshold?: number;
}

/** Films, one a page, with one switch for their sound. */
export function VideoList({
  videos,
  activeIndex,
  setActiveIndex,
  handleHasReachedEnd,
  endReachedThreshold,
}: Props) {
  // Taken once at mount. The parent's activeIndex moves with each swipe, but this remains the page
  // to begin with.
  const [firstIndex] = useState(activeIndex);
  // Asked once at mount; after that only the switch on a film changes it.
  const [isMuted, setIsMuted] = useState(() => !mayPlaySound());
  const send = useAnalytics();
  // Lasts while the list is mounted. It is a ref because adding to it needs no render.
  const reported = useRef(new Set<string>()).current;

  function reportOnce(eventName: "videoLoaded" | "videoWatched", video: VideoRecord, videoIndex: number) {
    // The event's name is part of the key, so one film can be reported once as loaded and once as
    // watched. Playing it again or swiping back to it adds nothing.
    const report = eventName + keyOf(video);
    if (reported.has(report)) return;
    reported.add(report);
    const { id: videoId, rezeGID: rezeId } = video;
    send({ eventName, rezeId, videoId, videoIndex, badges: getVideoBadgesList(video) });
  }

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <VideoPager
        testID="nimbrel-videos"
        items={videos}
        keyOf={keyOf}
        firstIndex={firstIndex}
        onIndexChange={setActiveIndex}
        fetchMore={handleHasReachedEnd}
        fetchMoreWithin={endReachedThreshold}
        renderPage={({ item, index, isCurrent }) => {
          // Such a film is muted whatever the shared state says, and gets no setter, so it can't
          // change the sound of the others.
          const isPermanentlyMuted = getIsPermanentlyMuted(item.videoUrl);
          return (
            <VideoPlayerItem
              data={item}
              index={index}
              isActive={isCurrent}
              isMuted={isPermanentlyMuted || isMuted}
              setIsMuted={isPermanentlyMuted ? undefined : setIsMuted}
              handleVideoLoad={() => reportOnce(EVENTS.VIDEO_LOADED, item, index)}
              handleVideoEnd={() => reportOnce(EVENTS.VIDEO_WATCHED, item, index)}
            />
          );
        }}
      />
    </Box>
  );
}
