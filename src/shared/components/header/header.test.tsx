import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useNavigation } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { screen, userEvent } from "@testing-library/react-native";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { Header } from "./Header";
import { NavigationHeader } from "./NavigationHeader";
import { TabBar } from "./TabBar";

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

const Screen = ({ route }: { route: { name: string } }) => {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <>
      <NavigationHeader titleComponent={<Text>{`Title of ${route.name}`}</Text>} />
      <Text onPress={() => navigation.navigate("Order")}>Open an order</Text>
    </>
  );
};

const OrdersStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
    <Stack.Screen name="Orders" component={Screen} />
    <Stack.Screen name="Order" component={Screen} />
  </Stack.Navigator>
);

test("a header leads back from a pushed screen, not from the first one of a tab", async () => {
  await renderApp(
    <Tabs.Navigator initialRouteName="OrdersTab" screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="HomeTab" component={Screen} />
      <Tabs.Screen name="OrdersTab" component={OrdersStack} />
    </Tabs.Navigator>,
  );
  expect(screen.queryByTestId("header-back")).toBeNull();
  await userEvent.press(screen.getByText("Open an order"));
  await screen.findByText("Title of Order");
  await userEvent.press(screen.getByRole("button", { name: "Back" }));
  expect(await screen.findByText("Title of Orders")).toBeOnTheScreen();
  expect(screen.queryByTestId("header-back")).toBeNull();
});

test("a modal's header shows its own buttons", async () => {
  const close = jest.fn();
  await renderApp(
    <Header
      modal
      title="Return policy"
      right={[{ icon: "cross", accessibilityLabel: "Close", onPress: close, testID: "close" }]}
    />,
  );
  expect(screen.getByRole("header", { name: "Return policy" })).toBeOnTheScreen();
  await userEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(close).toHaveBeenCalledTimes(1);
});

test("a row of tabs marks the selected one and gives back the whole tab", async () => {
  const selected = jest.fn();
  const tabs = [
    { id: "all", title: "All", filter: 1 },
    { id: "new", title: "New", filter: 2 },
  ];
  await renderApp(<TabBar tabs={tabs} selectedTabId="all" onTabSelected={selected} display="chip" />);
  expect(screen.getByTestId("all")).toBeSelected();
  await userEvent.press(screen.getByText("New"));
  expect(selected).toHaveBeenCalledWith(tabs[1]);
});
