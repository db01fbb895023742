import LottieView from "lottie-react-native";
import { useMemo } from "react";
import { tinted, type VectorAnimationProps } from "./vectorSource";

/** Plays an animation that was drawn elsewhere. It fits inside the view and starts by itself. */
export function VectorAnimation({ source, color, loop = false, onFinish, style }: VectorAnimationProps) {
  return (
    <LottieView
      source={useMemo(() => tinted(source, color), [source, color])}
      autoPlay
      loop={loop}
      resizeMode="contain"
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
      style={style}
    />
  );
}
