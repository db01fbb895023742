import { useEffect } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { observeAppActivity } from "@/platform/appState";
import { useQuillet } from "../useQuillet";
import { reportStoredAdClicks } from "./storedAdClicks";

/** Reports the ad clicks that brought the user to the app. Mounted once, and draws nothing. */
export function ContinueUserActivityAdClick() {
  const { reportEvent } = useQuillet();
  const isOn = useFeatureFlag(FeatureFlag.CampaignAttribution, { valueIfUninitialized: false });

  useEffect(() => {
    if (!isOn) return;
    safeFireAndForget(() => reportStoredAdClicks("app_launch", reportEvent));
    return observeAppActivity((state) => {
      if (state === "active") safeFireAndForget(() => reportStoredAdClicks("active", reportEvent));
    });
  }, [isOn, reportEvent]);
  return null;
}
