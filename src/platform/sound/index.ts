import { createAudioPlayer } from "expo-audio";

/** Loads a short sound of the app's own, and gives what plays it. A phone that can't stays silent. */
export function loadSound(source: number) {
  const player = createAudioPlayer(source);
  return function play() {
    // After the first time it stands at its end.
    player
      .seekTo(0)
      .then(() => player.play())
      .catch(() => undefined);
  };
}
