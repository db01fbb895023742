import { useEffect, useRef } from "react";
import { type HostInstance, View } from "react-native";
import { useActions } from "@/core/state/hooks";
import { tinted, type VectorAnimationProps } from "./vectorSource";

export function VectorAnimation({ source, color, loop = false, onFinish, style }: VectorAnimationProps) {
  const view = useRef<HostInstance>(null);
  const { send } = useActions(() => ({ finish: () => onFinish?.() }));

  useEffect(() => {
    let isGone = false;
    let stop = () => {};
    // Few screens play one: the player is loaded by the first.
    import("lottie-web/build/player/lottie_light")
      .then(({ default: player }) => {
        if (isGone) return;
        const animation = player.loadAnimation({
          container: view.current as unknown as Element,
          animationData: tinted(source, color),
          loop,
        });
        animation.addEventListener("complete", send.finish);
        stop = () => animation.destroy();
      })
      // Whoever waits for the end must not wait for ever.
      .catch(send.finish);
    return () => {
      isGone = true;
      stop();
    };
  }, [source, color, loop, send]);

  return <View ref={view} style={style} />;
}
