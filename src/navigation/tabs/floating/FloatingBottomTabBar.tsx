import type { ReadonlySignal } from "@preact/signals-react";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { memo, useEffect } from "react";
import { Platform } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useAppState } from "@/navigation/underCart/appState";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BackButton } from "@/shared/components/header/BackButton";
import { BUTTON_BORDER_WIDTH } from "@/shared/components/header/FloatableButton";
import { Appearing } from "../Appearing";
import { useBottomTabBarContext } from "../BottomTabBarContext";
import { CartButton } from "../cart/CartButton";
import {
  BACK_BUTTON_Z_INDEX,
  FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM,
  FLOATING_TAB_ITEM_HEIGHT,
  FLOATING_TAB_ITEM_WIDTH,
  TAB_ITEM_MARGIN_HORIZONTAL,
  TAB_ITEM_MARGIN_VERTICAL,
} from "../constants";
import { useTabActions } from "../useTabActions";
import { FloatingBottomTabBarItem } from "./FloatingBottomTabBarItem";
import { Rolling } from "./Rolling";
import { TabBarGradient } from "./TabBarGradient";

interface Props extends Omit<BottomTabBarProps, "insets"> {
  onPressCart: () => void;
  /** Points by which the page is lifted off the cart, from 0 down. */
  cartTranslateY: SharedValue<number>;
  /** Toasts lie above the bar, and the page fades out behind them too. */
  isToastShowing: ReadonlySignal<boolean>;
}

/** So far lifted, the page shows its bar no more. */
const FADED_AT = -120;
/** Keeps the round buttons beside the tabs on wide screens. */
const MAX_WIDTH = 400;

/** The tabs in a pill that floats over the page, between the way back and the way to the cart. */
export const FloatingBottomTabBar = memo(function FloatingBottomTabBar({
  state,
  navigation,
  descriptors,
  onPressCart,
  cartTranslateY,
  isToastShowing,
}: Props) {
  const isVisible = useAppState().tabBarVisible.value;
  const { setTabBarHeight } = useBottomTabBarContext();
  const fromBottom = useSafeAreaInsets().bottom + FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM;
  const height = fromBottom + FLOATING_TAB_ITEM_HEIGHT + FLOATING_BOTTOM_TAB_BAR_DISTANCE_FROM_BOTTOM;
  useEffect(() => setTabBarHeight(isVisible ? height : 0), [isVisible, height, setTabBarHeight]);

  const { canGoBack, goBack, pressTab } = useTabActions({ state, navigation });

  const visibility = useDerivedValue(() => withTiming(isVisible ? 1 : 0), [isVisible]);
  const style = useAnimatedStyle(() => {
    const shown = visibility.get() * interpolate(cartTranslateY.get(), [FADED_AT, 0], [0, 1], "clamp");
    return { opacity: shown, transform: [{ translateY: height * (1 - shown) }] };
  }, [height]);

  return (
    <Appearing isShown={isVisible} position="absolute" left={0} right={0} bottom={0}>
      {isVisible && <TabBarGradient height={isToastShowing.value ? 2 * height : height} />}
      <ReanimatedBox
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        alignSelf="center"
        gap="space-8"
        width="100%"
        maxWidth={MAX_WIDTH}
        paddingHorizontal="space-12"
        pointerEvents="box-none"
        style={[{ marginBottom: fromBottom }, style]}
      >
        <Appearing isShown={canGoBack} width={FLOATING_TAB_ITEM_WIDTH} zIndex={BACK_BUTTON_Z_INDEX}>
          <Rolling showing={canGoBack}>
            <BackButton
              floating
              round
              showBorder
              width={FLOATING_TAB_ITEM_WIDTH}
              height={FLOATING_TAB_ITEM_HEIGHT}
              onPress={goBack}
            />
          </Rolling>
        </Appearing>
        <ElevatedBox
          shadow="m"
          backgroundColor="bg-fill-float"
          flexDirection="row"
          flexShrink={1}
          borderRadius="radius-max"
          borderWidth={BUTTON_BORDER_WIDTH}
          borderColor="border"
          accessibilityRole={Platform.OS === "ios" ? "tabbar" : "tablist"}
          style={styles.tabs}
        >
          {state.routes.map((route, index) => {
            const options = descriptors[route.key]?.options ?? {};
            return (
              <FloatingBottomTabBarItem
                key={route.key}
                id={route.key}
                name={route.name}
                label={options.tabBarAccessibilityLabel}
                getIcon={options.tabBarIcon}
                focused={index === state.index}
                onPress={pressTab}
              />
            );
          })}
        </ElevatedBox>
        <Box width={FLOATING_TAB_ITEM_WIDTH} alignItems="center" pointerEvents="box-none">
          <CartButton onPress={onPressCart} />
        </Box>
      </ReanimatedBox>
    </Appearing>
  );
});

const styles = {
  tabs: { paddingHorizontal: TAB_ITEM_MARGIN_HORIZONTAL, paddingVertical: TAB_ITEM_MARGIN_VERTICAL },
};
