import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render, screen } from "@testing-library/react-native";
import { useEffect, useState } from "react";
import { Text } from "react-native";
import { MiniNavigation } from "./MiniNavigation";

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Feed">{() => <Text>What is new</Text>}</Tab.Screen>
  </Tab.Navigator>
);

function LateMini() {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => setLoaded(true), []);
  return isLoaded ? (
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Tabs} />
    </Stack.Navigator>
  ) : null;
}

test("the first screen counts once, also when it comes late and lies in tabs", async () => {
  const onStateChange = jest.fn();
  await render(
    <MiniNavigation onStateChange={onStateChange}>
      <LateMini />
    </MiniNavigation>,
  );
  await screen.findByText("What is new");
  await act(async () => {});
  expect(onStateChange).toHaveBeenCalledTimes(1);
});
