import { useMemo } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import {
  getAdMetadata,
  normalizeTovoCashIncentiveV2,
} from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { MerchantCard, type MerchantCardProps } from "./MerchantCard";

interface Props<EventData extends object>
  extends Omit<MerchantCardProps, "variant" | "incentive" | "onPress" | "xPos"> {
  /** Of the impression. */
  trackingId: string;
  eventData: EventData;
  onView?: (data: EventData & { adResponseId?: string | null; campaignId?: string | null }) => void;
  onPress: (rezeId: string, xPos: number) => void;
  resetImpressionOnNavigationBlur?: boolean;
  xPos: number;
  size?: CardSize;
}

const variants: { readonly [Size in CardSize]?: MerchantCardProps["variant"] } = {
  [CardSize.FULLWIDTH]: "fullWidth",
  [CardSize.XL]: "fullWidth",
  [CardSize.LOGO]: "logo",
  [CardSize.XS]: "logo",
  [CardSize.S]: "square",
  [CardSize.COMPACT]: "square",
  [CardSize.XXS]: "compactFullWidth",
};

/** A store's card that reports when it is seen, and its advertisement if the store pays for its place. */
export function TrackedMerchantCard<EventData extends object>({
  trackingId,
  eventData,
  onView,
  onPress,
  resetImpressionOnNavigationBlur,
  size,
  ...card
}: Props<EventData>) {
  const { reze, xPos, yPos } = card;
  const { tovoAdOnView, tovoAdOnPress } = useTovoAdTracker();
  const incentive = useMemo(
    () => normalizeTovoCashIncentiveV2(reze.tovoCashIncentive),
    [reze.tovoCashIncentive],
  );
  const metadata = getAdMetadata(reze.tovoCashIncentive);
  const adResponseId = metadata?.adResponseId;
  const campaignId = metadata?.campaignHandle;
  const ad = { adResponseId, adType: metadata?.adType, brokerId: safeParseInt(reze.id), campaignId };

  const { send } = useActions(() => ({
    press(rezeId: string) {
      tovoAdOnPress(ad);
      onPress(rezeId, xPos);
    },
  }));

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
      <MerchantCard
        {...card}
        variant={(size && variants[size]) ?? "default"}
        incentive={incentive}
        onPress={send.press}
      />
    </TrackingPixel>
  );
}
