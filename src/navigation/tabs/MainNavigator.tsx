import { useComputed, useSignal } from "@preact/signals-react";
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { memo, useEffect } from "react";
import { useSharedValue } from "react-native-reanimated";
import { type TabName, useCurrentPageData } from "@/core/currentPage/context";
import { useStoredDeepLink } from "../links/launch/useStoredDeepLink";
import { useAppState } from "../underCart/appState";
import { UnderCartWrapper } from "../underCart/UnderCartWrapper";
import { BottomTabBarProvider } from "./BottomTabBarContext";
import { createExtendedBottomTabNavigator } from "./createExtendedBottomTabNavigator";
import { DynamicBottomTabBar } from "./dynamic/DynamicBottomTabBar";
import { FloatingBottomTabBar } from "./floating/FloatingBottomTabBar";
import { useDynamicBottomTabBar } from "./switches";
import { useTabScreens } from "./useTabScreens";

const Tabs = createExtendedBottomTabNavigator();
const screenOptions = { headerShown: false };

/** The tabs with their bar, over the cart. */
export const MainNavigator = memo(function MainNavigator() {
  const screens = useTabScreens();
  const { isEnabled: isBarDynamic } = useDynamicBottomTabBar();
  const { pageSearchContext, setActiveTab } = useCurrentPageData();
  // Its page has no input of its own. Home leads there also where the agent has no tab.
  const isAgentInFront = useComputed(
    () => pageSearchContext.value?.searchTargetType === "agent_search",
  ).value;
  const { underCartState, openUnderCart, closeUnderCart } = useAppState();
  const cartTranslateY = useSharedValue(0);
  const isToastShowing = useSignal(false);
  useStoredLinkReplay();

  const tabBar = ({ insets, ...props }: BottomTabBarProps) =>
    isBarDynamic || isAgentInFront ? (
      <DynamicBottomTabBar {...props} insets={insets} onPressCart={openUnderCart} />
    ) : (
      <FloatingBottomTabBar
        {...props}
        onPressCart={openUnderCart}
        cartTranslateY={cartTranslateY}
        isToastShowing={isToastShowing}
      />
    );

  return (
    <BottomTabBarProvider>
      <UnderCartWrapper
        translateY={cartTranslateY}
        onShowingToast={(isShowing) => {
          isToastShowing.value = isShowing;
        }}
      >
        <Tabs.Navigator
          backBehavior="none"
          screenOptions={screenOptions}
          tabBar={tabBar}
          screenListeners={({ route }) => ({
            focus: () => setActiveTab(route.name as TabName),
            // Also when the user moves inside a tab.
            state: () => {
              if (underCartState.peek().open) closeUnderCart();
            },
          })}
        >
          {screens.map((screen) => (
            <Tabs.Screen key={screen.name} {...screen} />
          ))}
        </Tabs.Navigator>
      </UnderCartWrapper>
    </BottomTabBarProvider>
  );
});

/** Opens a link that came during onboarding, now that there are tabs to open it in. */
function useStoredLinkReplay() {
  const { storedDeepLink, skipOnboarding, handleDeepLink } = useStoredDeepLink();
  useEffect(() => {
    if (!storedDeepLink || skipOnboarding) return;
    const timer = setTimeout(() => handleDeepLink());
    return () => clearTimeout(timer);
  }, [storedDeepLink, skipOnboarding, handleDeepLink]);
}
