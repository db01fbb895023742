import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { safeParseInt } from "@/core/lib/integers";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import {
  ProductFocusedMerchantCard,
  type ProductFocusedMerchantCardProps,
} from "./ProductFocusedMerchantCard";

interface Props<EventData extends object> extends ProductFocusedMerchantCardProps {
  trackingId: string;
  eventData: EventData;
  onView?: (data: EventData & { adResponseId?: string | null; campaignId?: string | null }) => void;
  resetImpressionOnNavigationBlur?: boolean;
  xPos: number;
  yPos: number;
}

/** Reports the card, and its store's advertisement if the store pays for its place. */
export function TrackedProductFocusedMerchantCard<EventData extends object>({
  trackingId,
  eventData,
  onView,
  resetImpressionOnNavigationBlur,
  xPos,
  yPos,
  ...card
}: Props<EventData>) {
  const { reze, onRezePress, onProductPress } = card;
  const { tovoAdOnView, tovoAdOnPress } = useTovoAdTracker();
  const metadata = getAdMetadata(reze.tovoCashIncentive);
  const adResponseId = metadata?.adResponseId;
  const campaignId = metadata?.campaignHandle;
  const ad = { adResponseId, adType: metadata?.adType, brokerId: safeParseInt(reze.id), campaignId };

  return (
    <TrackingPixel
      id={trackingId}
      eventData={eventData}
      resetImpressionOnNavigationBlur={resetImpressionOnNavigationBlur}
      onImpression={(data) => {
        tovoAdOnView({ ...ad, campaignCountryCode: metadata?.campaignCountryCode, xPos, yPos });
        onView?.({ ...data, adResponseId, campaignId });
      }}
    >
      <ProductFocusedMerchantCard
        {...card}
        onRezePress={() => {
          tovoAdOnPress(ad);
          onRezePress();
        }}
        onProductPress={(pressed) => {
          tovoAdOnPress(ad);
          onProductPress(pressed);
        }}
      />
    </TrackingPixel>
  );
}
