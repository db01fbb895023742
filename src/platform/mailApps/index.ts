import { hasAppFor, openInOtherApp } from "@/platform/otherApps";

export interface MailApp {
  name: string;
  open: () => Promise<unknown>;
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

/** The apps that the user may read their mail in. */
export async function findMailApps(): Promise<MailApp[]> {
  const found = await Promise.all(
    iPhoneApps.map(async ([name, scheme]) =>
      (await hasAppFor(scheme)) ? [{ name, open: () => openInOtherApp(`${scheme}://`) }] : [],
    ),
  );
  return found.flat();
}
