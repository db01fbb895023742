/*
 * Ends the grid with a spinner, a button to try again, a note that there are no films, or nothing.
 */
import { Box, Spinner, Text } from "@app/minis-legacy-sdk";
import { TryAgain } from "@app/minis-legacy-sdk/templates";
import { useVideoGridContext } from "../videos/VideoGridProvider";

/** What becomes of the next films. */
export function VideoGridFooter() {
  const { videos, loading, hasFailed, fetchMore } = useVideoGridContext();
  // Comes before the failure, so a spinner shows whenever a fetch is running.
  if (loading) {
    return (
      <Box paddingTop="s">
        <Spinner />
      </Box>
    );
  }
  if (hasFailed) return <TryAgain text="The videos didn’t load." onPress={fetchMore} />;
  return videos.length ? null : <Text textAlign="center">There are no videos yet.</Text>;
}
