import { useEffect, useRef } from "react";
import { Easing, ReduceMotion, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { AnimatedLogo } from "@/shared/components/buttons/AnimatedLogo";

interface Props {
  /** Default true. Once it is false, the round that runs is the last. */
  isPlaying?: boolean;
  onCompleteAnimation?: () => void;
}

const SIZE = 64;
/** Without it, nothing would tell that the app is working. */
const ROUND = { duration: 1300, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
const BEFORE_THE_FIRST = 20;
const BETWEEN_ROUNDS = 10;

/** The app's letter, written anew for as long as the start takes. */
export function SplashLogo({ isPlaying = true, onCompleteAnimation }: Props) {
  const progress = useSharedValue(1);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { send } = useActions(() => ({
    play() {
      if (!isPlaying) return onCompleteAnimation?.();
      progress.set(0);
      progress.set(withTiming(1, ROUND, (isDone) => isDone && scheduleOnRN(send.playLater, BETWEEN_ROUNDS)));
    },
    playLater(delay: number) {
      timer.current = setTimeout(send.play, delay);
    },
  }));
  useEffect(() => {
    send.playLater(BEFORE_THE_FIRST);
    return () => clearTimeout(timer.current);
  }, [send]);

  return <AnimatedLogo progress={progress} size={SIZE} />;
}
