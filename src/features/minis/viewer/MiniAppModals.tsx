import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Platform } from "react-native";
import { CheckoutNavigator } from "@/features/checkout/CheckoutNavigator";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type ScreenProps, type StackScreen, useAnyStackScreens } from "@/navigation/stacks/registry";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { AppStatusBar } from "@/shared/components/theme/AppStatusBar";
import { AppThemeProvider } from "@/shared/components/theme/theme";

const Stack = createExtendedNativeStackNavigator();

/** Where the app's own screens open above a mini. Back from the first of them is the mini. */
export function MiniAppModals() {
  const { screens } = useAnyStackScreens();
  return (
    <AppThemeProvider>
      {/* The mini below keeps its own, which may be for a dark ground. */}
      <AppStatusBar />
      <Stack.Navigator screenOptions={useDefaultStackScreenOptions()}>
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} options={optionsAboveMini(screen)} />
        ))}
        <Stack.Screen name="Checkout" component={CheckoutNavigator} options={{ headerShown: false }} />
      </Stack.Navigator>
    </AppThemeProvider>
  );
}

/** The first screen comes together with its stack, so on iPhones it has no animation of its own. */
const optionsAboveMini =
  ({ options }: StackScreen) =>
  (props: ScreenProps): NativeStackNavigationOptions => {
    const own = typeof options === "function" ? options(props) : options;
    const isFirst = Platform.OS === "ios" && props.navigation.getState().index === 0;
    return { ...own, ...(isFirst && { animation: undefined }) };
  };
