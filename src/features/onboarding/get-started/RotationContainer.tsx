import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { SpinningItem, type SpinningItemProps } from "./SpinningItem";

export interface Orbit {
  /** Its middle. */
  left: number;
  top: number;
  /** From the middle to the side, and to the top. */
  width: number;
  height: number;
  /** Where on it the picture begins, in rounds from the lowest point. */
  start: number;
}

interface Props extends Orbit, Pick<SpinningItemProps, "customAsset" | "isPlaying"> {
  item: Omit<SpinningItemProps, "customAsset" | "isPlaying">;
  /** Rounds, of all pictures. */
  rotation: SharedValue<number>;
}

/** Moves a picture clockwise on its orbit. */
export function RotationContainer({ left, top, width, height, start, rotation, item, ...picture }: Props) {
  const style = useAnimatedStyle(() => {
    const angle = 2 * Math.PI * (rotation.get() + start);
    return {
      transform: [{ translateX: -Math.sin(angle) * width }, { translateY: Math.cos(angle) * height }],
    };
  });
  return (
    <ReanimatedBox
      position="absolute"
      left={left - Math.round(item.width / 2)}
      top={top - Math.round(item.height / 2)}
      style={style}
    >
      <SpinningItem {...item} {...picture} />
    </ReanimatedBox>
  );
}
