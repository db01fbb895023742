import { StyleSheet } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useStoreBrandedGradiantProps } from "@/features/store/colors/useStoreBrandedGradiantProps";
import { useStoreScreenContext } from "@/features/store/page/context";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { MENU_PILL_SCROLL_Y_THRESHOLD, TOP_POSITION } from "./metrics";

/** Sets the pills at the top of the screen off from what scrolls under them. */
export function PillsBackdrop({ height }: { height: number }) {
  const { scrollY } = useStoreScreenContext();
  const gradient = useStoreBrandedGradiantProps();
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(
      scrollY.get(),
      [TOP_POSITION, TOP_POSITION + MENU_PILL_SCROLL_Y_THRESHOLD],
      [0, 1],
      "clamp",
    ),
  }));
  return (
    <ReanimatedBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      right={0}
      height={height}
      style={motion}
    >
      <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
    </ReanimatedBox>
  );
}
