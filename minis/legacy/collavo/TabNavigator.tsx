import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { BottomPanel } from "./BottomPanel";
import { HomeScreen } from "./feed/HomeScreen";
import { useOpenSharedBoard } from "./feed/useOpenSharedBoard";
import { ProfileScreen } from "./profile/ProfileScreen";
import { PublishedBoardScreen } from "./profile/PublishedBoardScreen";
import type { Tabs } from "./types";

const Tab = createBottomTabNavigator<Tabs>();

export function TabNavigator() {
  useOpenSharedBoard();
  return (
    <Tab.Navigator tabBar={(props) => <BottomPanel {...props} />} screenOptions={{ headerShown: false }}>
      <Tab.Screen name="Feed" component={HomeScreen} />
      <Tab.Screen name="Profile" component={ProfileScreen} />
      <Tab.Screen name="PublishedBoard" component={PublishedBoardScreen} />
    </Tab.Navigator>
  );
}
