import { StatusBar } from "react-native";
import { useTheme } from "./theme";

/** The content of every screen is laid out under it. */
export function AppStatusBar() {
  const { barStyle } = useTheme();
  return <StatusBar animated barStyle={barStyle} />;
}
