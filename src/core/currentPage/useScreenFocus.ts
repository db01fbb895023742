import { type ReadonlySignal, useSignal } from "@preact/signals-react";
import { NavigationContext } from "@react-navigation/native";
import { type ContextType, createContext, useContext, useEffect } from "react";

/** The screen that a page belongs to which no stack holds, such as the cart under the tabs. */
export const ScreenAroundContext = createContext<ContextType<typeof NavigationContext>>(undefined);

/**
 * Whether the surrounding screen is the one on top, for what draws nothing by it: an effect or an event that reads it
 * spares the page from being drawn anew whenever the user leaves it or comes back.
 */
export function useScreenFocus(): ReadonlySignal<boolean> {
  const around = useContext(ScreenAroundContext);
  const navigation = useContext(NavigationContext) ?? around;
  const isFocused = useSignal(navigation?.isFocused() ?? true);
  useEffect(() => {
    if (!navigation) return;
    const update = () => {
      isFocused.value = navigation.isFocused();
    };
    update();
    const ends = [navigation.addListener("focus", update), navigation.addListener("blur", update)];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation, isFocused]);
  return isFocused;
}
