/*
 * Sends a start and an end event for one page load, provided that the foreground campaign has a
 * known source and the feature is on. The signal effect runs again as `isLoaded` or `error`
 * changes, and a ref carries the phase from run to run, so that neither event is sent twice by one
 * mounted hook. The end also clears the foreground campaign, whose fields have been copied by
 * then.
 */
import { type ReadonlySignal, useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import {
  consumeAndClearForegroundCampaignAttribution,
  getForegroundCampaignAttribution,
} from "./foregroundCampaign";
import { UTM_SOURCES } from "./utmSources";

interface Landing {
  pageType: PageType;
  pageValue?: string;
  isLoaded: ReadonlySignal<boolean>;
  error: ReadonlySignal<unknown>;
  previousPageType?: PageType;
  previousPageValue?: string;
  previousSectionName?: string;
  previousPageViewUuid?: string;
  isReferral?: ReadonlySignal<boolean | undefined>;
}

const knownSources: readonly string[] = Object.values(UTM_SOURCES);

/** Reports how the page loads that a campaign's link has led to: that it begins, and once how it ended. */
export function useCampaignAttributionTracking({ isLoaded, error, isReferral, ...page }: Landing) {
  const { reportEvent } = useQuillet();
  // The page begins to load before its page view has begun.
  const pageView = usePageViewUuid();
  const isEnabled = useFeatureFlag(FeatureFlag.CampaignAttribution, { valueIfUninitialized: false });
  const phase = useRef<"new" | "begun" | "over">("new");

  useSignalEffect(() => {
    // Both signals are read before any return, which keeps the effect subscribed to them whichever
    // way a run ends.
    const hasLoaded = isLoaded.value;
    const failure = error.value;
    const campaign = getForegroundCampaignAttribution();
    const isKnown = knownSources.includes(campaign?.utmSource ?? "");
    if (!isEnabled || phase.current === "over" || !isKnown) return;
    // `peek` does not subscribe, so a change of the referral flag alone runs nothing. Of fields
    // with the same name, the campaign's win.
    const fields = { ...page, ...pageView, isReferral: isReferral?.peek(), ...campaign };
    // A page that is loaded at the first run passes through all phases at once and sends both
    // events.
    if (phase.current === "new") reportEvent({ type: "page_load_start", ...fields });
    phase.current = "begun";
    if (!hasLoaded) return;
    phase.current = "over";
    consumeAndClearForegroundCampaignAttribution();
    // An error does not end the load before `isLoaded` is true; it then makes the end an
    // unsuccessful one.
    reportEvent({ type: "page_load_end", ...fields, loadedSuccessfully: !failure });
  });
}
