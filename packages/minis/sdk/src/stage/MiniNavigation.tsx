import { DefaultTheme, NavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import type { ReactNode } from "react";

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: "transparent" } };

/** Around a mini's screens: they are no pages of the app, and going back from the first one leaves the mini alone. */
export const MiniNavigation = ({ children }: { children: ReactNode }) => (
  <NavigationIndependentTree>
    <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
      {children}
    </NavigationContainer>
  </NavigationIndependentTree>
);
