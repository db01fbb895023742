import { Platform } from "react-native";
import { hasAppFor } from "@/platform/otherApps";

export interface MailApp {
  name: string;
  /** Opens it. */
  url: string;
}

const iPhoneApps = [
  ["Mail", "message"],
  ["Gmail", "googlegmail"],
  ["Inbox", "inbox-gmail"],
  ["Spark", "readdle-spark"],
  ["Airmail", "airmail"],
  ["Outlook", "ms-outlook"],
  ["Yahoo Mail", "ymail"],
  ["Superhuman", "superhuman"],
  ["Fastmail", "fastmail"],
  ["ProtonMail", "protonmail"],
  ["Yandex.Mail", "yandexmail"],
] as const;

/** The apps that the user may read their mail in. Android lets them choose by itself, and so there is one. */
export async function findMailApps(): Promise<MailApp[]> {
  if (Platform.OS === "android") return [{ name: "", url: "mailto:" }];
  const found = await Promise.all(
    iPhoneApps.map(async ([name, scheme]) =>
      (await hasAppFor(scheme)) ? [{ name, url: `${scheme}://` }] : [],
    ),
  );
  return found.flat();
}
