import { IconButton } from "@app/minis-legacy-sdk";
import { useVideoContext } from "../state/VideoProvider";

/** Shows what the player does, and not what was pressed last. */
export function VideoPlayPauseButton() {
  const { videoState, setIsPlaying } = useVideoContext();
  const { isPlaying } = videoState;
  return (
    <IconButton
      variant="overlay"
      name={isPlaying ? "pause" : "play"}
      accessibilityLabel={isPlaying ? "Pause" : "Play"}
      onPress={() => setIsPlaying?.(!isPlaying)}
    />
  );
}
