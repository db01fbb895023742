import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { LogBox } from "react-native";
import { createExtendedNativeStackNavigator } from "./createExtendedNativeStackNavigator";
import { type ScreenProps, type StackScreen, useAnyStackScreens } from "./registry";

// The state is never stored, and some screens take a callback.
LogBox.ignoreLogs(["Non-serializable values were found in the navigation state"]);

const Stack = createExtendedNativeStackNavigator();

interface Props {
  id?: string;
  initialRouteName?: string;
  screenOptions?: NativeStackNavigationOptions | ((props: ScreenProps) => NativeStackNavigationOptions);
  /** Screens of this stack alone. They stand before the others. */
  ownScreens?: readonly StackScreen[];
}

/** A stack with the screens that can be opened everywhere. */
export function SharedStack({ ownScreens = [], ...navigator }: Props) {
  const { screens } = useAnyStackScreens();
  return (
    <Stack.Navigator {...navigator}>
      {[...ownScreens, ...screens].map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
