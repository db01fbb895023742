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

/** Android reads an error by itself when it appears. */
export const shouldAnnounceFormError = (platform: string) => announces[platform];

export function announceFormError(params?: Record<string, unknown>) {
  if (shouldAnnounceFormError(Platform.OS)) announce(t("Form.ErrorA11yAnnouncement", params));
}
