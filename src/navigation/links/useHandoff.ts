import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { addQueryString } from "@/core/url";
import { type HandoffActivity, handoff } from "@/platform/handoff";

const campaign = { utm_source: "tovo_app", utm_campaign: "handoff" };

/** Offers the user's other devices to go on where they are; one activity at a time. Only iOS can. */
export function useHandoff() {
  return useMemo(
    () => ({
      startHandoffActivity({
        activityType = "continue",
        title = t("Handoff.Default.Title"),
        userInfo = {},
        webpageURL,
      }: Partial<HandoffActivity>) {
        const address = Object.entries(campaign).reduce(
          (baseUrl, [key, value]) => baseUrl && addQueryString({ baseUrl, key, value }),
          webpageURL,
        );
        handoff?.start({ activityType, title, userInfo, webpageURL: address || undefined });
      },
      stopHandoffActivity: () => handoff?.stop(),
    }),
    [],
  );
}
