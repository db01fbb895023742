import { Box, Button } from "@app/minis-legacy-sdk";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { SCREEN_NAME, useNimbrelNavigation } from "../routes";
import { GRID_TITLES } from "../videos/gridModes";
import type { VideoRecord } from "../videos/records";
import { useVideoGridContext } from "../videos/VideoGridProvider";

interface Props {
  videoData: VideoRecord;
  videoIndex: number;
}

/** Lead to more films that many people watch. */
export function VideoBadges({ videoData, videoIndex }: Props) {
  const { isTrending, isPopularOnSocial, id: videoId, rezeGID: rezeId = "" } = videoData;
  const navigation = useNimbrelNavigation();
  const { setGridMode } = useVideoGridContext();
  const send = useAnalytics();
  if (!isTrending && !isPopularOnSocial) return null;

  const open = (mode: keyof typeof GRID_TITLES) => {
    const eventName =
      mode === "TRENDING_VIDEOS" ? EVENTS.OPEN_TRENDING_GRID : EVENTS.OPEN_POPULAR_ON_SOCIAL_GRID;
    send({ eventName, rezeId, videoId, videoIndex });
    setGridMode(mode);
    // A film that was opened from the grid goes back to it.
    navigation.navigate(SCREEN_NAME.VIDEO_GRID, undefined, { pop: true });
  };
  const badge = (mode: keyof typeof GRID_TITLES) => (
    <Button size="s" variant="overlay" text={GRID_TITLES[mode]} onPress={() => open(mode)} />
  );
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="xs" paddingLeft="xs">
      {isTrending && badge("TRENDING_VIDEOS")}
      {isPopularOnSocial && badge("POPULAR_ON_SOCIAL")}
    </Box>
  );
}
