import { useTheme } from "@app/minis-legacy-sdk";
import Slider from "@react-native-community/slider";
import { useEffect, useRef, useState } from "react";
import { Platform, type ViewStyle } from "react-native";
import { useVideoTimeContext } from "../state/VideoTimeProvider";
import { formatTime } from "./formatTime";

/** Or a browser scrolls or selects text, and the thumb stays behind. */
const heldStyle =
  Platform.OS === "web" ? ({ touchAction: "none", userSelect: "none" } as ViewStyle) : undefined;

/** Winds a recording. */
export function VideoScrubber() {
  const { colors } = useTheme();
  const { videoTimeState, setCurrentTime } = useVideoTimeContext();
  const { currentTime, duration } = videoTimeState;
  // The thumb stays with the finger, and then where it was left until the player has got there.
  const [held, setHeld] = useState<number>();
  const isHeld = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each report of the player counts.
  useEffect(() => {
    if (!isHeld.current) setHeld(undefined);
  }, [currentTime]);

  return (
    <Slider
      accessibilityLabel="Position"
      accessibilityValue={{ text: formatTime(currentTime) }}
      minimumValue={0}
      maximumValue={duration}
      value={held ?? currentTime}
      minimumTrackTintColor={colors["foregrounds-contrasting"]}
      maximumTrackTintColor={colors["progress-bar-empty"]}
      thumbTintColor={colors["foregrounds-contrasting"]}
      onSlidingStart={() => {
        isHeld.current = true;
        setHeld(currentTime);
      }}
      onValueChange={(seconds) => {
        setHeld(seconds);
        setCurrentTime?.(seconds);
      }}
      onSlidingComplete={() => {
        isHeld.current = false;
      }}
      style={heldStyle}
    />
  );
}
