import type { BottomTabNavigationOptions } from "@react-navigation/bottom-tabs";
import { useRoute } from "@react-navigation/native";
import { memo, useMemo } from "react";
import type { TabName } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import type { IconName } from "@/shared/components/icons/types";
import { FIRST_SCREENS } from "../rootRoutes";
import { MainTabStackNavigator } from "../stacks/MainTabStackNavigator";
import { NavigationTabIcon } from "./icons/NavigationTabIcon";
import { OrdersTabBarItemExtras } from "./ordersBadge/OrdersTabBarItemExtras";
import { useDynamicHeightsEnabled, useNativeAgent } from "./switches";
import { TabWrapper } from "./TabWrapper";

interface TabLook {
  label: string;
  icon: IconName;
  filledIcon: IconName;
}

const looks: Record<TabName, TabLook> = {
  Home: { label: "Home", icon: "navigation-home", filledIcon: "navigation-home-filled" },
  Search: {
    label: "Categories",
    icon: "navigation-categories",
    filledIcon: "navigation-categories-filled",
  },
  Threads: { label: "Threads", icon: "navigation-threads", filledIcon: "navigation-threads-filled" },
  Orders: { label: "Orders", icon: "navigation-orders", filledIcon: "navigation-orders-filled" },
  Account: { label: "Account", icon: "profile-circle", filledIcon: "profile-circle-filled" },
};

/** Of the search tab where the bar's search input belongs to it. */
const searchLook: TabLook = { label: "Search", icon: "search", filledIcon: "navigation-search-filled" };

const TabStack = memo(function TabStack() {
  const name = useRoute().name as TabName;
  return <MainTabStackNavigator tabNavigatorId={name} initialRouteName={FIRST_SCREENS[name]} />;
});

const Tab = () => <TabWrapper component={TabStack} />;

function optionsOf(name: TabName, { label, icon, filledIcon }: TabLook): BottomTabNavigationOptions {
  const text = t(`MainNavigationTabs.${label}`);
  return {
    tabBarLabel: text,
    tabBarAccessibilityLabel: text,
    tabBarIcon: ({ focused }) => (
      <>
        <NavigationTabIcon name={icon} filledName={filledIcon} filled={focused} />
        {name === "Orders" && <OrdersTabBarItemExtras focused={focused} />}
      </>
    ),
  };
}

/** The tabs that there are now, in the order in which the bar shows them. */
export function useTabScreens() {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const isNativeAgentEnabled = useNativeAgent();

  return useMemo(() => {
    const secondTab: TabName = isNativeAgentEnabled && !dynamicHeightsEnabled ? "Threads" : "Search";
    const names: TabName[] = ["Home", secondTab, "Orders", "Account"];
    return names.map((name) => ({
      name,
      component: Tab,
      options: optionsOf(name, name === "Search" && dynamicHeightsEnabled ? searchLook : looks[name]),
    }));
  }, [dynamicHeightsEnabled, isNativeAgentEnabled]);
}
