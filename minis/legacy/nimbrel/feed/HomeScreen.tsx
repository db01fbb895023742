import { TryAgain } from "@app/minis-legacy-sdk/templates";
import { useEffect, useEffectEvent, useState } from "react";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { useNimbrelContext } from "../NimbrelContext";
import { useBuyer } from "../videos/BuyerContext";
import { useVideos } from "../videos/useVideos";
import { FullSizeSpinner } from "./FullSizeSpinner";
import { VideoList } from "./VideoList";

const ENTRY_POINT_VIDEOS_COUNT = 6;

/** The films that the mini was opened with, and those that the partner adds. */
export function HomeScreen() {
  const { deviceId } = useNimbrelContext();
  const { videos, activeIndex, setActiveIndex, fetchMore, loading } = useVideos();
  useSessionStart(videos, activeIndex);
  if (!deviceId) return null;
  if (!videos.length) {
    return loading ? <FullSizeSpinner /> : <TryAgain text="There are no videos yet." onPress={fetchMore} />;
  }
  return (
    <VideoList
      videos={videos}
      activeIndex={activeIndex}
      setActiveIndex={setActiveIndex}
      handleHasReachedEnd={fetchMore}
      endReachedThreshold={5}
    />
  );
}

/** Tells the partner with which films the mini was opened, once it can say to whom they are shown. */
function useSessionStart(videos: ReturnType<typeof useVideos>["videos"], activeIndex: number) {
  const [opening] = useState({ videos, videoIndex: activeIndex });
  const { deviceId } = useNimbrelContext();
  const { loading, genderAffinity } = useBuyer();
  const send = useAnalytics();
  const report = useEffectEvent(() => {
    const { videoIndex } = opening;
    const first = opening.videos[videoIndex];
    send({
      eventName: EVENTS.SESSION_START,
      rezeId: first?.rezeGID,
      videoId: first?.id,
      videoIndex,
      entryPointVideos: opening.videos
        .slice(0, ENTRY_POINT_VIDEOS_COUNT)
        .map(({ rezeGID, id }) => ({ rezeGID, id })),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told anew when the buyer turns out to be another.
  useEffect(() => {
    if (deviceId) report();
  }, [deviceId, loading, genderAffinity?.gender]);
}
