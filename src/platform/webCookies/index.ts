import CookieManager from "@preeternal/react-native-cookie-manager";

/** Signs the user out of everything that web views showed them. */
export async function clearWebCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}

/** Gives web views a cookie for a site. It is there once this has finished. */
export async function setWebCookie(url: string, name: string, value: string): Promise<void> {
  await CookieManager.set(url, { name, value, path: "/" }, { iosCookieStore: "webKit" });
}
