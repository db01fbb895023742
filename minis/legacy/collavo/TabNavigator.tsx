import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { HomeScreen } from "./feed/HomeScreen";
import { ProfileScreen } from "./profile/ProfileScreen";
import { PublishedBoardScreen } from "./profile/PublishedBoardScreen";
import type { Tabs } from "./types";

const Tab = createBottomTabNavigator<Tabs>();

export const TabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Feed" component={HomeScreen} />
    <Tab.Screen name="Profile" component={ProfileScreen} />
    <Tab.Screen name="PublishedBoard" component={PublishedBoardScreen} />
  </Tab.Navigator>
);
