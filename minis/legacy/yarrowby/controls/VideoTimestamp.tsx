/*
 * Shows position and length of the recording as one text, so 65 of 3725 seconds reads "1:05 /
 * 1:02:05".
 */
import { Text } from "@app/minis-legacy-sdk";
import { useVideoTimeContext } from "../state/VideoTimeProvider";
import { formatTime } from "./formatTime";

export function VideoTimestamp() {
  const { currentTime, duration } = useVideoTimeContext().videoTimeState;
  return (
    <Text fontSize={16} textAlign="center" color="foregrounds-contrasting">
      {`${formatTime(currentTime)} / ${formatTime(duration)}`}
    </Text>
  );
}
