import type { ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { Reze } from "@/features/feed/serverTypes";
import { useTovoAdTracker } from "./useTovoAdTracker";

/** What a store's card needs to report that it has been seen. */
export interface RezeImpressionProps<EventData extends object> {
  trackingId: string;
  eventData: EventData;
  onView?: (data: EventData & { adResponseId?: string | null; campaignId?: string | null }) => void;
  resetImpressionOnNavigationBlur?: boolean;
  xPos: number;
  yPos?: number;
}

/** Around a store's card: reports it once it is seen, and its advertisement if the store pays for its place. */
export function RezeImpression<EventData extends object>({
  reze,
  trackingId,
  eventData,
  onView,
  resetImpressionOnNavigationBlur,
  xPos,
  yPos,
  children,
}: RezeImpressionProps<EventData> & { reze: Reze; children: ReactNode }) {
  const { tovoAdOnView } = useTovoAdTracker();
  const ad = adOf(reze);
  const { adResponseId, campaignId } = ad;
  return (
    <TrackingPixel
      id={trackingId}
      eventData={eventData}
      resetImpressionOnNavigationBlur={resetImpressionOnNavigationBlur}
      onImpression={(data) => {
        tovoAdOnView({ ...ad, xPos, yPos });
        onView?.({ ...data, adResponseId, campaignId });
      }}
    >
      {children}
    </TrackingPixel>
  );
}

/** Reports a press on the advertisement of a store, if it is one. */
export function useReportRezeAdPress(reze: Reze) {
  const { tovoAdOnPress } = useTovoAdTracker();
  return useActions(() => ({ reportAdPress: () => tovoAdOnPress(adOf(reze)) })).send;
}

function adOf({ id, tovoCashIncentive }: Reze) {
  const metadata = getAdMetadata(tovoCashIncentive);
  return {
    adResponseId: metadata?.adResponseId,
    adType: metadata?.adType,
    campaignId: metadata?.campaignHandle,
    campaignCountryCode: metadata?.campaignCountryCode,
    brokerId: safeParseInt(id),
  };
}
