import { StyleSheet } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { fadeOut } from "@/features/store/colors/useStoreBrandedGradiantProps";
import { useStoreScreenContext } from "@/features/store/page/context";
import {
  DYNAMIC_STORE_PILL_HEIGHT,
  DYNAMIC_STORE_HEADER_HEIGHT as HEIGHT,
} from "@/features/store/page/metrics";
import { TOP_POSITION } from "@/features/store/pills/metrics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HeaderMedia } from "./HeaderMedia";
import { useHeaderSection } from "./useHeaderSection";

/** Behind the page's list: the merchant's video or picture. It leaves at half the speed of the page. */
export function DynamicStoreScreenHeaderBackground() {
  const { scrollY } = useStoreScreenContext();
  const header = useHeaderSection();
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [HEIGHT / 2, HEIGHT - 40], [1, 0], "clamp"),
    transform: [{ translateY: interpolate(scrollY.get(), [0, HEIGHT], [0, -HEIGHT / 2], "clamp") }],
  }));
  const pageColor = useStoreScreenColors().adjustedBackgroundColor.value;
  if (!header) return null;
  return (
    <ReanimatedBox
      position="absolute"
      top={0}
      left={0}
      right={0}
      height={HEIGHT}
      style={[{ backgroundColor: header.backgroundColor }, motion]}
    >
      <HeaderMedia header={header} height={HEIGHT} />
      {/* Below the pills the picture passes into the page. */}
      {pageColor && <LinearGradient colors={fadeOut(pageColor).reverse()} style={styles.lowerEdge} />}
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({
  lowerEdge: {
    position: "absolute",
    left: 0,
    right: 0,
    top: TOP_POSITION + DYNAMIC_STORE_PILL_HEIGHT,
    bottom: 0,
  },
});
