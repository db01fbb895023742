import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationState,
  type ParamListBase,
  useNavigationContainerRef,
} from "@react-navigation/native";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { type ReactNode, useRef } from "react";
import { ignoreSecondTap } from "@/platform/secondTap";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: "transparent" } };

interface Props {
  /** Hears of the mini's first screen, and of every change after that. */
  onStateChange?: (state: NavigationState) => void;
  children: ReactNode;
}

/** Around a mini's screens: they are no pages of the app, and going back from the first one leaves the mini alone. */
export function MiniNavigation({ onStateChange, children }: Props) {
  const container = useNavigationContainerRef<ParamListBase>();
  const heard = useRef<NavigationState>(undefined);
  const shown = useRef<string>(undefined);
  const follow = () => {
    const state = container.getRootState();
    // A mini's first screen can come late: then it is both ready and changed. Tabs make a new state of the same.
    if (!state || isEqual(state, heard.current)) return;
    heard.current = state;
    const screen = container.getCurrentRoute()?.key;
    if (screen !== shown.current) ignoreSecondTap();
    shown.current = screen;
    onStateChange?.(state);
  };
  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={container}
        theme={theme}
        documentTitle={{ enabled: false }}
        onReady={follow}
        onStateChange={follow}
      >
        {children}
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
