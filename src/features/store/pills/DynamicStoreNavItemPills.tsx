import { ScrollView, StyleSheet } from "react-native";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreBrandedGradiantProps } from "@/features/store/colors/useStoreBrandedGradiantProps";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_PILL_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";
import { DynamicStoreMenuPill } from "./DynamicStoreMenuPill";
import { DynamicStoreSearchPill } from "./DynamicStoreSearchPill";
import { MENU_PILL_SCROLL_Y_THRESHOLD, TOP_POSITION } from "./metrics";
import { TrackedDynamicStorePill } from "./TrackedDynamicStorePill";

/** What the way back takes of the row in which the pills end up. */
const BACK_BUTTON = 44;
/** For the pills' shadows, which the row would cut off. */
const SHADOW = Spacing["space-12"];

/** Moves up with the page, and then stays at the top, beside the way back. */
export function DynamicStoreNavItemPills() {
  const { scrollY, navigationItems } = useStoreScreenContext();
  const { adjustedBackgroundColor, borderStyle } = useStoreScreenColors();
  const gradient = useStoreBrandedGradiantProps();
  const stickyTop = useSafeAreaInsets().top + (HEADER_HEIGHT - HEIGHT) / 2;
  const way = TOP_POSITION - stickyTop;

  const rowMotion = useAnimatedStyle(() => {
    const y = scrollY.get();
    const translateX = interpolate(y, [way - HEADER_HEIGHT, way], [0, BACK_BUTTON], "clamp");
    return { transform: [{ translateX }, { translateY: -Math.min(y, way) }] };
  });
  const backdropMotion = useAnimatedStyle(() => ({
    opacity: interpolate(
      scrollY.get(),
      [TOP_POSITION, TOP_POSITION + MENU_PILL_SCROLL_Y_THRESHOLD],
      [0, 1],
      "clamp",
    ),
  }));
  const look = { backgroundColor: adjustedBackgroundColor.value, borderStyle: borderStyle.value };
  return (
    <>
      <ReanimatedBox
        pointerEvents="none"
        style={[styles.backdrop, { height: stickyTop + HEIGHT + Spacing["space-24"] }, backdropMotion]}
      >
        <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
      </ReanimatedBox>
      <ReanimatedBox style={[styles.row, rowMotion]}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          testID="STORE_PILLS"
          contentContainerStyle={styles.pills}
        >
          <DynamicStoreMenuPill {...look} />
          <DynamicStoreSearchPill {...look} />
          {navigationItems.value.map((item, index) => (
            <TrackedDynamicStorePill key={item.id} item={item} index={index} {...look} />
          ))}
        </ScrollView>
      </ReanimatedBox>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: "absolute", top: 0, left: 0, right: 0 },
  row: { position: "absolute", top: TOP_POSITION - SHADOW, left: 0, right: 0 },
  pills: {
    gap: Spacing["space-8"],
    paddingVertical: SHADOW,
    paddingLeft: Spacing["screen-margin"],
    // The last one too can be brought into sight while the row is moved aside.
    paddingRight: Spacing["screen-margin"] + BACK_BUTTON,
  },
});
