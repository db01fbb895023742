import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useContext, useMemo } from "react";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { ScreenAroundContext } from "@/core/currentPage/useScreenFocus";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { useAnyStackScreens } from "../stacks/registry";
import { ScreenBoundary } from "../stacks/ScreenBoundary";
import { OutsideTabBar } from "../tabs/BottomTabBarContext";
import { UNDERCART_ROUTE } from "./appState";

/** The cart's screen, which no stack holds. What it opens, it opens over the page that the user came from. */
export function UnderCart() {
  const { screens } = useAnyStackScreens();
  const insets = useSafeAreaInsets();
  const tabs = useContext(NavigationContext);
  const Cart = useMemo(
    () => screens.find(({ name }) => name === UNDERCART_ROUTE.name)?.getComponent(),
    [screens],
  );
  return (
    <ScreenAroundContext value={tabs}>
      <NavigationContext value={undefined}>
        <NavigationRouteContext value={UNDERCART_ROUTE}>
          <SafeAreaInsetsContext value={useMemo(() => ({ ...insets, top: 0 }), [insets])}>
            <OutsideTabBar>
              <KeyboardAvoidingView>
                <Box paddingTop="space-24" backgroundColor="bg-fill">
                  <LargeTitle title={t("MainNavigationTabs.Cart")} />
                </Box>
                <ScreenBoundary>{Cart && <Cart />}</ScreenBoundary>
              </KeyboardAvoidingView>
            </OutsideTabBar>
          </SafeAreaInsetsContext>
        </NavigationRouteContext>
      </NavigationContext>
    </ScreenAroundContext>
  );
}
