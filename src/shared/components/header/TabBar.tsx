import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { Platform, ScrollView, type ScrollViewInstance } from "react-native";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";
import { TabComponent, type TabDescription, type TabDisplay, useTabGap } from "./Tab";

interface TabBarProps<Tab extends TabDescription> {
  tabs: readonly Tab[];
  selectedTabId?: Tab["id"];
  onTabSelected: (tab: Tab) => void;
  /** Default "flat". */
  display?: TabDisplay;
  bounces?: boolean;
  /** Reaches the row, to move it. */
  ref?: Ref<ScrollViewInstance>;
  /** Gets how far the row has moved, in points. */
  onScroll?: (x: number) => void;
}

/** A row of tabs that scrolls sideways and brings the selected one to its middle. */
export function TabBar<Tab extends TabDescription>({
  tabs,
  selectedTabId,
  onTabSelected,
  display = "flat",
  bounces = false,
  ref,
  onScroll,
}: TabBarProps<Tab>) {
  const { spacing } = useTheme();
  const gap = useTabGap(display);
  const bar = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => bar.current as ScrollViewInstance);
  const barWidth = useRef(0);
  const middles = useRef(new Map<Tab["id"], number>());

  const { send } = useActions(() => ({
    select: (tab: TabDescription) => onTabSelected(tab as Tab),
    reveal: (animated: boolean) => {
      const middle = selectedTabId === undefined ? undefined : middles.current.get(selectedTabId);
      if (middle !== undefined && barWidth.current > 0)
        bar.current?.scrollTo({ x: Math.max(0, middle - barWidth.current / 2), animated });
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever another tab is selected
  useEffect(() => send.reveal(true), [selectedTabId, send]);

  return (
    <ScrollView
      ref={bar}
      horizontal
      bounces={bounces}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x))}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      accessibilityRole={Platform.OS === "ios" ? undefined : "tablist"}
      contentContainerStyle={{ gap: spacing[gap], paddingHorizontal: spacing["screen-margin"] }}
      // Beside a list that fills the screen it would take half of the height.
      style={{ flexGrow: 0, flexShrink: 0 }}
      onLayout={({ nativeEvent }) => {
        barWidth.current = nativeEvent.layout.width;
        send.reveal(false);
      }}
    >
      {tabs.map((tab) => (
        <Box
          key={tab.id}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current.set(tab.id, layout.x + layout.width / 2);
            if (tab.id === selectedTabId) send.reveal(false);
          }}
        >
          <TabComponent
            tab={tab}
            isSelected={tab.id === selectedTabId}
            onPress={send.select}
            display={display}
          />
        </Box>
      ))}
    </ScrollView>
  );
}
