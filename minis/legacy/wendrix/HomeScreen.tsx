import { Box, Spinner, useMinisParams } from "@app/minis-legacy-sdk";
import { TryAgain } from "@app/minis-legacy-sdk/templates";
import { useEffect, useState } from "react";
import { DEFAULT_STORE_GID_ID, fetchVideos, type WendrixVideo } from "./api";
import { HorizontalVideoList } from "./HorizontalVideoList";

/** A store's films. */
export function HomeScreen() {
  const { entryPointParams } = useMinisParams();
  const rezeId = entryPointParams?.rezeGID ?? DEFAULT_STORE_GID_ID;
  const [videos, setVideos] = useState<readonly WendrixVideo[] | "failed">();
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again.
  useEffect(() => {
    let isOver = false;
    const show = (loaded: readonly WendrixVideo[] | "failed") => {
      if (!isOver) setVideos(loaded);
    };
    fetchVideos(rezeId).then(show, (error) => {
      console.warn("The videos could not be fetched", error);
      show("failed");
    });
    return () => {
      isOver = true;
    };
  }, [rezeId, attempt]);

  if (videos === "failed" || videos?.length === 0) {
    const tryAgain = () => {
      setVideos(undefined);
      setAttempt(attempt + 1);
    };
    return (
      <TryAgain
        text={videos.length ? "The videos didn’t load." : "There are no videos yet."}
        onPress={tryAgain}
      />
    );
  }
  return videos ? (
    <HorizontalVideoList videos={videos} rezeId={rezeId} />
  ) : (
    <Box flex={1} justifyContent="center">
      <Spinner />
    </Box>
  );
}
