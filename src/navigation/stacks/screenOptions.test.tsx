import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, renderHook, screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { settings } from "@/core/theme/textScale";
import { TextScaleContext } from "@/shared/components/text-scale/textScale";
import { tovoAppLightTheme } from "@/shared/components/theme/theme";
import { renderApp } from "@/testing/renderApp";
import { type TovoNavigation, useTovoNavigation } from "../useTovoNavigation";
import { SheetNavigationTree } from "./SheetNavigationTree";
import { useDefaultStackScreenOptions } from "./useDefaultStackScreenOptions";
import { useNestedSheetNavigatorScreenOptions } from "./useNestedSheetNavigatorScreenOptions";

const Stack = createStackNavigator();
let navigation: TovoNavigation;

function Reasons() {
  navigation = useTovoNavigation();
  return null;
}

function SheetStack({ onCancel }: { onCancel: () => void }) {
  return (
    <Stack.Navigator screenOptions={useNestedSheetNavigatorScreenOptions({ onCancel })}>
      <Stack.Screen name="Reasons" component={Reasons} options={{ title: "Why?" }} />
      <Stack.Screen name="Details" component={Reasons} options={{ title: "Tell us more" }} />
    </Stack.Navigator>
  );
}

test("a sheet's close button goes back, and from the first screen cancels", async () => {
  const onCancel = jest.fn();
  await renderApp(
    <SheetNavigationTree>
      <SheetStack onCancel={onCancel} />
    </SheetNavigationTree>,
  );
  await act(async () => navigation.navigate("Details" as never));
  const close = async () => {
    const buttons = screen.getAllByRole("button", { name: "Close" });
    await fireEvent.press(buttons.at(-1) as never);
  };
  await close();
  expect(navigation.getCurrentRoute()?.name).toBe("Reasons");
  expect(onCancel).not.toHaveBeenCalled();
  await close();
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test.each([
  [0.9, 64],
  [1.3, 83.2],
])("at a text scale of %s a sheet's header is %s high", async (fontScale, height) => {
  const { result } = await renderHook(() => useNestedSheetNavigatorScreenOptions({ onCancel: () => {} }), {
    wrapper: ({ children }) => (
      <TextScaleContext value={settings({ scale: "standard", fontScale })}>{children}</TextScaleContext>
    ),
  });
  expect(result.current({ navigation: {} as never }).headerStyle).toMatchObject({ height });
});

test.each([
  [2, 1.5],
  [0.85, 0.85],
])("at a text scale of %s a title grows by %s", async (fontScale, growth) => {
  const window = { width: 390, height: 800, scale: 2, fontScale };
  Dimensions.set({ window, screen: window });
  const { result } = await renderHook(useDefaultStackScreenOptions);
  const { phone } = tovoAppLightTheme.textVariants.navigationTitle.fontSize;
  expect(result.current.headerTitleStyle).toMatchObject({ fontSize: phone * growth });
});
