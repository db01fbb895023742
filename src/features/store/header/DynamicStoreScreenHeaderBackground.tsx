import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_HEADER_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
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
    </ReanimatedBox>
  );
}
