import {
  NavigationContainer as Container,
  type NavigationContainerProps,
  NavigationIndependentTree,
} from "@react-navigation/native";

/** The page's screens are none of the app's, and leave the browser's title alone. */
export const NavigationContainer = (props: NavigationContainerProps) => (
  <NavigationIndependentTree>
    <Container {...props} documentTitle={{ enabled: false }} />
  </NavigationIndependentTree>
);
