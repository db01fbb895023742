import { NativeModules } from "react-native";

/** Tells the app's native parts, which run without this code, who is signed in. */
export const setNativeUserId = (userId: string | undefined) =>
  NativeModules.UserInfoUtils?.setUserId(userId ?? null);
