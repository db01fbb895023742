import { FIRST_SCREENS } from "../rootRoutes";
import { MainTabStackNavigator } from "../stacks/MainTabStackNavigator";
import { BottomTabBarProvider } from "./BottomTabBarContext";
import { createExtendedBottomTabNavigator } from "./router";
import { TabWrapper } from "./TabWrapper";

const Tabs = createExtendedBottomTabNavigator();

const HomeTab = () => <MainTabStackNavigator tabNavigatorId="Home" initialRouteName={FIRST_SCREENS.Home} />;
const OrdersTab = () => (
  <MainTabStackNavigator tabNavigatorId="Orders" initialRouteName={FIRST_SCREENS.Orders} />
);

// TODO(tab bars): two of the tabs, with the library's plain bar.
export const MainNavigator = () => (
  <BottomTabBarProvider>
    <Tabs.Navigator backBehavior="none" screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="Home">{() => <TabWrapper component={HomeTab} />}</Tabs.Screen>
      <Tabs.Screen name="Orders">{() => <TabWrapper component={OrdersTab} />}</Tabs.Screen>
    </Tabs.Navigator>
  </BottomTabBarProvider>
);
