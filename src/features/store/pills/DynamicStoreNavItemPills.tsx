import type { Ref } from "react";
import { ScrollView, type ScrollViewInstance, StyleSheet } from "react-native";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { Spacing } from "@/shared/components/theme/sizes";
import { DynamicStoreMenuPill } from "./DynamicStoreMenuPill";
import { DynamicStoreSearchPill } from "./DynamicStoreSearchPill";
import { BACK_BUTTON, ROW_PADDING } from "./metrics";
import { TrackedDynamicStorePill } from "./TrackedDynamicStorePill";

interface Props {
  ref?: Ref<ScrollViewInstance>;
  /** Gets how far the row has moved sideways, in points. */
  onScroll: (x: number) => void;
}

/** The ways through a store: its menu, its search, its collections. */
export function DynamicStoreNavItemPills({ ref, onScroll }: Props) {
  const { navigationItems } = useStoreScreenContext();
  const { adjustedBackgroundColor, borderStyle } = useStoreScreenColors();
  const look = { backgroundColor: adjustedBackgroundColor.value, borderStyle: borderStyle.value };
  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
      contentContainerStyle={styles.pills}
    >
      <DynamicStoreMenuPill {...look} />
      <DynamicStoreSearchPill {...look} />
      {navigationItems.value.map((item, index) => (
        <TrackedDynamicStorePill key={item.id} item={item} index={index} {...look} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pills: {
    gap: Spacing["space-8"],
    paddingVertical: ROW_PADDING,
    paddingLeft: Spacing["screen-margin"],
    // The last one too can be brought into sight while the row stands aside.
    paddingRight: Spacing["screen-margin"] + BACK_BUTTON,
  },
});
