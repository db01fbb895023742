import { act, screen, userEvent } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { AccessibilityInfo } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import type { HeaderAction } from "./HeaderActions";
import { ScrollableLayout } from "./ScrollableLayout";
import { useSetHeaderActions } from "./useSetHeaderActions";

const Stack = createExtendedNativeStackNavigator();

let navigation: TovoNavigation;

/** Opens the screen above another one. */
async function open(Screen: ComponentType) {
  const First = () => {
    navigation = useTovoNavigation();
    return <Text>First</Text>;
  };
  await renderApp(
    <Stack.Navigator
      screenOptions={({ route }) => ({ headerTitle: () => <Text>{`Header of ${route.name}`}</Text> })}
    >
      <Stack.Screen name="First" component={First} />
      <Stack.Screen name="Second" component={Screen} />
    </Stack.Navigator>,
  );
  await act(async () => navigation.navigate("Second" as never));
}

test("a scrolling screen has its title, its buttons and a way back", async () => {
  const share = jest.fn();
  await open(() => (
    <ScrollableLayout
      screenName={PageType.OrderReceipt}
      headerOptions={{
        title: "Receipt",
        rightActions: [
          { icon: "native-share", accessibilityLabel: "Share", onPress: share },
          { key: "badge", accessibilityLabel: "New", element: <Text>3 new</Text> },
          { key: "nothing", accessibilityLabel: "Nothing", element: undefined },
        ],
      }}
    >
      <Text>Two pairs of socks</Text>
    </ScrollableLayout>
  ));
  await screen.findByText("Two pairs of socks");
  expect(screen.getByRole("header", { name: "Receipt" })).toBeOnTheScreen();
  expect(screen.getByText("3 new")).toBeOnTheScreen();
  expect(screen.queryByLabelText("Nothing")).toBeNull();
  await userEvent.press(screen.getByRole("button", { name: "Share" }));
  expect(share).toHaveBeenCalledTimes(1);

  await userEvent.press(screen.getByRole("button", { name: "Back" }));
  expect(navigation.getCurrentRoute()?.name).toBe("First");
});

test("a screen's own left buttons take the place of the others", async () => {
  await open(() => (
    <ScrollableLayout
      screenName={PageType.RequestReturn}
      renderAfterInteraction={false}
      headerOptions={{ leftButtonProps: [{ icon: "cross", accessibilityLabel: "Close the form" }] }}
    />
  ));
  expect(screen.getByRole("button", { name: "Close the form" })).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
});

const actions: HeaderAction[] = [{ icon: "search", accessibilityLabel: "Search", onPress: () => undefined }];

test.each([
  ["float over the screen", false],
  ["stand in the header while a screen reader runs", true],
])("floating buttons %s", async (_case, readsAloud) => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(readsAloud);
  await open(() => {
    useSetHeaderActions({ rightActions: actions, floatingButtons: true });
    return <Text>Second</Text>;
  });
  expect(await screen.findByRole("button", { name: "Search" })).toBeOnTheScreen();
  expect(screen.queryAllByText("Header of Second")).toHaveLength(readsAloud ? 1 : 0);
});
