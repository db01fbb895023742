import { Linking } from "react-native";

/** Whether the phone has an app for addresses of that scheme, such as "mailto". */
export const hasAppFor = async (scheme: string) => {
  try {
    return await Linking.canOpenURL(`${scheme}://`);
  } catch {
    // iOS refuses to tell about schemes that the build does not name.
    return false;
  }
};

/** Leaves the app for the one that the address belongs to. */
export const openInOtherApp = (url: string) => Linking.openURL(url);
