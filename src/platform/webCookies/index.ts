import CookieManager from "@preeternal/react-native-cookie-manager";

/** Signs the user out of everything that web views showed them. */
export async function clearWebCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}
