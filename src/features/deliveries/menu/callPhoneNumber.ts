import { Platform } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { openInOtherApp } from "@/platform/otherApps";

/** Lets the phone call a number, however it is written. Answers whether it did. */
export async function callPhoneNumber(phone: string): Promise<boolean> {
  const address = `${Platform.OS === "ios" ? "tel://" : "tel:"}${phone.replace(/[^\d+]/g, "")}`;
  try {
    await openInOtherApp(address);
    return true;
  } catch (cause) {
    bugsnag.error(new Error(`Cannot make a call for carrier: ${address}`, { cause }));
    return false;
  }
}
