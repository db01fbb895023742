import { DevSettings } from "react-native";

/** The menu that a development build opens when the phone is shaken. */
export const addDeveloperMenuItem = (title: string, action: () => void) =>
  DevSettings.addMenuItem(title, action);

export const reloadApp = () => DevSettings.reload();
