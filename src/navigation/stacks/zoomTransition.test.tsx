import { act, fireEvent, screen } from "@testing-library/react-native";
import { type HostInstance, StyleSheet, View } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { renderApp } from "@/testing/renderApp";
import { createExtendedNativeStackNavigator } from "./createExtendedNativeStackNavigator";
import { registerZoomTransitionSource } from "./zoomTransition";

const at = (left: number, top: number, right: number, bottom: number) => ({
  getBoundingClientRect: () => ({ left, top, right, bottom, width: right - left, height: bottom - top }),
});
const card = { current: at(20, 200, 170, 300) as unknown as HostInstance };
// Nothing is measured in these tests.
beforeAll(() => Object.assign(View.prototype, at(0, 0, 390, 844)));
afterAll(() => Reflect.deleteProperty(View.prototype, "getBoundingClientRect"));

const Stack = createExtendedNativeStackNavigator();
let navigation: TovoNavigation;
const Page = () => {
  navigation = useTovoNavigation();
  return null;
};
let doesFail = true;
const FailingPage = () => {
  if (doesFail) throw new Error("Its file didn't come");
  return null;
};

const open = (name: "Delivery" | "Checkout") => act(async () => navigation.push(name));
const wait = (duration: number) => act(() => sleep(duration));

/** Where the window first stands through which the new page is seen, if that grows. */
const growsFrom = () =>
  screen.container
    .queryAll(({ props }) => !!props.style)
    .map(({ props }) => StyleSheet.flatten(props.style).animationName?.from)
    .find((from) => from && "borderRadius" in from);

test("a page grows out of what was pressed for it, and out of nothing else", async () => {
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Delivery" component={Page} />
      <Stack.Screen name="Checkout" component={Page} options={{ presentation: "modal" }} />
    </Stack.Navigator>,
  );

  registerZoomTransitionSource(card, { borderRadius: "radius-8" });
  await open("Delivery");
  expect(growsFrom()).toMatchObject({ left: 20, top: 200, right: 220, bottom: 544, borderRadius: 8 });
  await wait(500);
  expect(growsFrom()).toBeUndefined();

  await open("Delivery");
  expect(growsFrom()).toBeUndefined();

  registerZoomTransitionSource(card);
  await open("Checkout");
  expect(growsFrom()).toBeUndefined();

  // Nothing has opened: what opens later has been asked for by something else.
  registerZoomTransitionSource(card);
  await wait(150);
  await open("Delivery");
  expect(growsFrom()).toBeUndefined();
});

test("a page that failed stands still when the next try brings it", async () => {
  jest.spyOn(console, "error").mockReturnValue();
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Checkout" component={Page} />
      <Stack.Screen name="Delivery" component={FailingPage} />
    </Stack.Navigator>,
  );
  registerZoomTransitionSource(card);
  await open("Delivery");
  await wait(500);
  doesFail = false;
  await fireEvent.press(screen.getByText("Try again"));
  expect(growsFrom()).toBeUndefined();
});
