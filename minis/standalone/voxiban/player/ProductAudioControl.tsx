/*
 * Shows one button for the state of the sound and, beside it, the wave of its progress. It keeps
 * no state: the caller says what is playing and handles every press.
 */
import { StyleSheet, View } from "react-native";
import { CardTouchable } from "../roulette/CardTouchable";
import { PauseButton, PlayButton, ReplayButton } from "./buttons";
import { SoundWave } from "./SoundWave";

interface Props {
  isPlaying: boolean;
  audioEnded: boolean;
  buttonColor: string;
  currentTime: number;
  duration: number;
  onPress?: () => void;
  backgroundColor: string;
}

/**
 * What isn't named here, the times and the background colour, goes on to the wave.
 */
export function ProductAudioControl({ isPlaying, audioEnded, buttonColor, onPress, ...wave }: Props) {
  // Playing is looked at first, so "Play again" needs a sound that has ended and isn't running.
  const [Sign, label] = isPlaying
    ? ([PauseButton, "Pause"] as const)
    : audioEnded
      ? ([ReplayButton, "Play again"] as const)
      : ([PlayButton, "Play"] as const);
  return (
    <View style={styles.row}>
      <CardTouchable accessibilityLabel={label} activeOpacity={0.7} onPress={onPress} style={styles.button}>
        <Sign color={buttonColor} />
      </CardTouchable>
      <View style={styles.wave}>
        <SoundWave isPlaying={isPlaying} {...wave} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginTop: 10 },
  button: { width: 44, height: 44 },
  wave: { flex: 1, height: 40, justifyContent: "center" },
});
