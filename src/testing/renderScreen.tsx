import { act } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { renderApp } from "./renderApp";

const Stack = createExtendedNativeStackNavigator();

let navigation: TovoNavigation;
function Beside() {
  navigation = useTovoNavigation();
  return null;
}

/** Draws an element as a screen of its own, which the user can cover with another one and come back to. */
export async function renderScreen(element: ReactElement, options?: Parameters<typeof renderApp>[1]) {
  const app = await renderApp(
    <>
      <Stack.Navigator>
        <Stack.Screen name="Screen">{() => element}</Stack.Screen>
        <Stack.Screen name="Cover">{() => null}</Stack.Screen>
      </Stack.Navigator>
      <Beside />
    </>,
    options,
  );
  return {
    ...app,
    cover: () => act(async () => navigation.push("Cover" as never)),
    comeBack: () => act(async () => navigation.pop()),
  };
}
