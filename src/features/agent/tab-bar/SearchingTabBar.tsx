import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useOnValueChange } from "@/core/state/hooks";
import { useCloseOnBack } from "@/features/search/bars/useCloseOnBack";
import { useTypeaheadOpening } from "@/features/search/bars/useTypeaheadOpening";
import { Appearing } from "@/navigation/tabs/Appearing";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { CartButton } from "@/navigation/tabs/cart/CartButton";
import {
  ANIMATION_STATE_COLLAPSED,
  ANIMATION_STATE_EXPANDED,
  COLLAPSE_SPRING_CONFIG,
  COLLAPSED_TABBAR_PAGE_TYPES,
  EXPAND_SPRING_CONFIG,
  EXPANDED_SCALE,
  FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM,
  FLOATING_TAB_ITEM_HEIGHT,
  TABS_Z_INDEX,
  TYPEAHEAD_INPUT_Z_INDEX,
} from "@/navigation/tabs/constants";
import type { DynamicBottomTabBarProps } from "@/navigation/tabs/dynamic/DynamicBottomTabBar";
import { DynamicBottomTabBarGradient } from "@/navigation/tabs/dynamic/DynamicBottomTabBarGradient";
import { DynamicBottomTabBarNavigationTabs } from "@/navigation/tabs/dynamic/DynamicBottomTabBarNavigationTabs";
import { DynamicBottomTabBarScrollResponder } from "@/navigation/tabs/dynamic/DynamicBottomTabBarScrollResponder";
import { DynamicBottomTabBarSearchButton } from "@/navigation/tabs/dynamic/DynamicBottomTabBarSearchButton";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { type TabRoute, useTabActions } from "@/navigation/tabs/useTabActions";
import { useAppState } from "@/navigation/underCart/appState";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { DynamicTypeahead } from "./DynamicTypeahead";
import { frontScreenOf } from "./frontScreen";
import { AgentStopButton } from "./StopButton";
import { useInputPlaceholder } from "./useInputPlaceholder";

const TABS = ["Home", "Orders", "Account"];
const TABS_WITH_DYNAMIC_HEIGHTS = ["Home", "Search", "Orders"];
/** Keeps the parts together on wide screens. */
const MAX_WIDTH = 520;

/** The tabs, the search and the cart, floating over the page. Where users search, the tabs make room for the input. */
export function SearchingTabBar({
  state,
  navigation,
  descriptors,
  insets,
  onPressCart,
}: DynamicBottomTabBarProps) {
  const { tabBarVisible, underCartState } = useAppState();
  const isVisible = tabBarVisible.value;
  const { setTabBarHeight, typeaheadInputHeight, isPageCovered } = useBottomTabBarContext();
  const fromBottom = insets.bottom + FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM;
  const height = fromBottom + FLOATING_TAB_ITEM_HEIGHT + FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM;
  useEffect(() => setTabBarHeight(isVisible ? height : 0), [isVisible, height, setTabBarHeight]);

  const front = frontScreenOf(state);
  const { isOpen, isThere, showing, open, close } = useTypeaheadOpening();
  const [openings, setOpenings] = useState(0);
  useCloseOnBack(isOpen, close);
  useEffect(() => {
    isPageCovered.value = isOpen;
    return () => {
      isPageCovered.value = false;
    };
  }, [isOpen, isPageCovered]);
  useOnValueChange(front.key, close);
  useEffect(() => {
    if (!isOpen) typeaheadInputHeight.set(height);
  }, [isOpen, height, typeaheadInputHeight]);

  const { canGoBack, goBack, pressTab } = useTabActions({ state, navigation });
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const names = dynamicHeightsEnabled ? TABS_WITH_DYNAMIC_HEIGHTS : TABS;
  const page = useCurrentPageData().pageSearchContext.value;
  const isAgentSearch = page?.searchTargetType === "agent_search";
  const hasFocusedItem = names.includes(state.routes[state.index]?.name ?? "") && !isAgentSearch;
  const [expandedOn, setExpandedOn] = useState<string>();
  const isCollapsed =
    !!front.pageType &&
    COLLAPSED_TABBAR_PAGE_TYPES.includes(front.pageType) &&
    expandedOn !== front.key &&
    // Something must lead away from the page.
    (hasFocusedItem || canGoBack);
  const shape = isCollapsed ? ANIMATION_STATE_COLLAPSED : ANIMATION_STATE_EXPANDED;
  const collapsed = useSharedValue(shape);
  const scale = useSharedValue(EXPANDED_SCALE);
  useEffect(() => {
    collapsed.set(withSpring(shape, shape ? EXPAND_SPRING_CONFIG : COLLAPSE_SPRING_CONFIG));
  }, [shape, collapsed]);

  const press = (route: TabRoute, isFocused: boolean) =>
    isCollapsed ? setExpandedOn(front.key) : pressTab(route, isFocused);

  const isShown = isVisible && !underCartState.value.open && !isOpen;
  const rowStyle = useAnimatedStyle(() => ({
    opacity: 1 - showing.get(),
    transform: [{ scale: scale.get() }],
  }));
  const placeholder = useInputPlaceholder();

  return (
    <>
      <DynamicBottomTabBarScrollResponder collapsed={collapsed} scale={scale} />
      <Appearing isShown={isShown} style={styles.bar}>
        {isVisible && <DynamicBottomTabBarGradient />}
        <ReanimatedBox
          flexDirection="row"
          alignItems="center"
          justifyContent="center"
          alignSelf="center"
          gap="space-8"
          width="100%"
          maxWidth={MAX_WIDTH}
          paddingHorizontal="space-12"
          pointerEvents="box-none"
          style={[{ marginBottom: fromBottom }, rowStyle, !isVisible && styles.hidden]}
        >
          <DynamicBottomTabBarNavigationTabs
            state={state}
            descriptors={descriptors}
            names={names}
            showBack={canGoBack}
            onPressBack={goBack}
            onPressTab={press}
            isCollapsed={isCollapsed}
            isAgentSearch={isAgentSearch}
            collapsed={collapsed}
          />
          <DynamicBottomTabBarSearchButton
            collapsed={collapsed}
            placeholderText={page?.query || placeholder}
            isQuery={!!page?.query}
            onPress={() => {
              setOpenings(openings + 1);
              open();
            }}
          />
          <AgentStopButton />
          <CartButton onPress={onPressCart} />
        </ReanimatedBox>
      </Appearing>
      {isThere && (
        // It lies over the screens, and what it opens it opens from the one in front.
        <NavigationContext value={undefined}>
          <NavigationRouteContext value={undefined}>
            <Box
              accessibilityViewIsModal
              pointerEvents={isOpen ? "box-none" : "none"}
              zIndex={TYPEAHEAD_INPUT_Z_INDEX}
              style={StyleSheet.absoluteFill}
            >
              {/* The last one may still be fading out, with what was typed on another page. */}
              <DynamicTypeahead
                key={openings}
                front={front}
                isOpen={isOpen}
                showing={showing}
                onClose={close}
              />
            </Box>
          </NavigationRouteContext>
        </NavigationContext>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, bottom: 0, zIndex: TABS_Z_INDEX },
  hidden: { opacity: 0 },
});
