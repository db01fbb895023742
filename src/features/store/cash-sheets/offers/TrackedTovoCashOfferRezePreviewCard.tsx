import { TovoAdType } from "@app/schema";
import type { StyleProp, ViewStyle } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import { Badge } from "@/shared/components/badge/Badge";
import { CompactRezePreviewCard } from "./CompactRezePreviewCard";
import type { CashOffer } from "./cashOffer";

interface Props {
  offer: CashOffer;
  /** From 0. */
  xPosition: number;
  currentImageIndices: SharedValue<readonly number[]>;
  /** Points. */
  maxWidth: number;
  style?: StyleProp<ViewStyle>;
  onPress: (offer: CashOffer, position: number) => void;
}

/** A store with its boosted offer. Reports what is sponsored. */
export function TrackedTovoCashOfferRezePreviewCard({ offer, xPosition, onPress, style, ...card }: Props) {
  const { tovoAdOnView, tovoAdOnPress } = useTovoAdTracker();
  const { reze, adResponseId, campaignCountryCode, offerHandle } = offer;
  const ad = {
    adResponseId: adResponseId ?? "",
    adType: TovoAdType.TOVO_CASH_OFFER,
    brokerId: Number.parseInt(reze.id, 10),
    campaignId: offerHandle,
  };
  const boostMultiplier = Number(offer.boostMultiplier);
  return (
    <TrackingPixel
      id={`tovo-cash-offer-${reze.id}`}
      style={style}
      onImpression={() => tovoAdOnView({ ...ad, campaignCountryCode, xPos: xPosition, yPos: 0 })}
    >
      <CompactRezePreviewCard
        {...card}
        merchantName={reze.name}
        productImages={reze.visualTheme?.featuredImages ?? []}
        xPosition={xPosition}
        badge={
          <Badge
            variant="multiplierFilled"
            text={t("Boosts.Badge", { boostMultiplier })}
            accessibilityLabel={t("Boosts.BadgeA11y", { boostMultiplier })}
          />
        }
        onPress={() => {
          tovoAdOnPress(ad);
          onPress(offer, xPosition);
        }}
      />
    </TrackingPixel>
  );
}
