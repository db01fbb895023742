import { Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { announce } from "./announce";

const announces: { readonly [platform: string]: boolean | undefined } = {
  ios: true,
  macos: true,
  web: true,
  windows: true,
  native: true,
  android: false,
};

/** Spread onto a wrong input, so that its error is heard with its name. In a browser a view has the error's id. */
export const spokenError = (error: string | undefined, id: string) =>
  error ? { accessibilityHint: error, "aria-invalid": true, "aria-describedby": id } : undefined;

/** Android reads an error by itself when it appears. */
export const shouldAnnounceFormError = (platform: string) => announces[platform];

export function announceFormError(params?: Record<string, unknown>) {
  if (shouldAnnounceFormError(Platform.OS)) announce(t("Form.ErrorA11yAnnouncement", params));
}
