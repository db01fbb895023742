import { useEffect, useRef } from "react";
import { Easing, useSharedValue, withRepeat, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { type Orbit, RotationContainer } from "./RotationContainer";
import type { SpinningItemProps } from "./SpinningItem";

interface Props {
  isPlaying: boolean;
  /** The pictures have come to rest after it. */
  onAnimationStopEnd?: () => void;
}

export const SPINNING_ITEMS_SIZE = { width: 320, height: 250 };

const ROUND = { duration: 15_000, easing: Easing.linear };
/** What the pictures still move by when they stop, in rounds. */
const RUN_OUT = 0.011;
const RUNNING_OUT = { duration: 360, easing: Easing.out(Easing.sin) };

const brand = { color: "text-brand", background: "bg-fill-brand-tertiary" } as const;
const success = { color: "text-success", background: "bg-fill-success-secondary" } as const;
const critical = { color: "text-critical", background: "bg-fill-critical-secondary" } as const;

const pictures: [SpinningItemProps["image"], size: number][] = [
  [{ icon: "gift", ...brand }, 60],
  [{ icon: "favorites-filled", ...critical }, 46],
  [{ icon: "order", ...success }, 54],
  [{ icon: "tag-filled", ...brand }, 46],
  [{ icon: "shipment", ...critical }, 54],
  [{ icon: "bolt-filled", ...success }, 60],
  [{ icon: "star-filled", ...brand }, 46],
  [{ icon: "map-pin-filled", ...critical }, 50],
  [{ icon: "cashback", ...success }, 50],
];

const items = pictures.map(([image, size], index) => {
  const rotation: Orbit = {
    left: SPINNING_ITEMS_SIZE.width / 2,
    top: SPINNING_ITEMS_SIZE.height / 2,
    width: 126,
    height: 92,
    start: index / pictures.length,
  };
  return { rotation, item: { width: size, height: size, image, scale: 1 } };
});

/** What there is to buy goes round in a circle, with room for something in its middle. */
export function SpinningItems({ isPlaying, onAnimationStopEnd }: Props) {
  const firstAsset = useOnboardingAsset("spinning_image_1");
  const secondAsset = useOnboardingAsset("spinning_image_2");
  const customAssets: { [index: number]: string | undefined } = { 0: firstAsset, 5: secondAsset };

  const rotation = useSharedValue(0);
  const wasPlaying = useRef(false);
  const { send } = useActions(() => ({ stopped: () => onAnimationStopEnd?.() }));
  useEffect(() => {
    if (isPlaying) {
      rotation.set(0);
      rotation.set(withRepeat(withTiming(1, ROUND), -1));
    } else if (wasPlaying.current) {
      rotation.set(
        withTiming(rotation.get() + RUN_OUT, RUNNING_OUT, (isDone) => isDone && scheduleOnRN(send.stopped)),
      );
    }
    wasPlaying.current = isPlaying;
  }, [isPlaying, rotation, send]);

  return (
    <Box {...SPINNING_ITEMS_SIZE} pointerEvents="none" {...accessibilityParams("decorative element")}>
      {items.map(({ rotation: orbit, item }, index) => (
        <RotationContainer
          key={item.image.icon}
          {...orbit}
          item={item}
          customAsset={customAssets[index]}
          rotation={rotation}
          isPlaying={isPlaying}
        />
      ))}
    </Box>
  );
}
