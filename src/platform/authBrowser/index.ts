import {
  dismissAuthSession,
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
} from "expo-web-browser";
import { Platform } from "react-native";

/** Where another site's page comes back to the app. */
export const returnAddress = (path: string) => `tovoapp://${path}`;

/** Signs the user in on another site's page, over the app and with the cookies of the phone's browser. */
export const authBrowser = {
  async isAvailable() {
    if (Platform.OS !== "android") return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },

  /** Gives the address with which the page came back; nothing when the user closed it. */
  async open(url: string, returnTo: string): Promise<string | undefined> {
    const result = await openAuthSessionAsync(url, returnTo, {
      preferEphemeralSession: false,
      showInRecents: true,
      showTitle: false,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: false,
    });
    return result.type === "success" ? result.url : undefined;
  },

  /** Closes what an earlier sign-in left open. Android does so by itself. */
  close() {
    if (Platform.OS !== "android") dismissAuthSession();
  },
};

/** Only a browser shows the page in a window of its own, which then has to be finished. */
export const finishAuthWindow = () => false;
