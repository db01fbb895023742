import CookieManager from "@preeternal/react-native-cookie-manager";
import { requireOptionalNativeModule } from "expo";

/** Its native half is in `modules/mini-server`. */
const server = requireOptionalNativeModule<{ forgetPages: () => Promise<void> }>("MiniServer");

/** Signs the user out of everything that web views showed them. Some sites keep that in their pages' storage. */
export async function clearWebCookies(): Promise<void> {
  await Promise.all([CookieManager.clearAllStores(), server?.forgetPages()]);
}

/** Gives web views a cookie for a site. It is there once this has finished. */
export async function setWebCookie(url: string, name: string, value: string): Promise<void> {
  await CookieManager.set(url, { name, value, path: "/" }, { iosCookieStore: "webKit" });
}
