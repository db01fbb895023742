import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import BannerPrompt from "@/shared/components/banner/BannerPrompt";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ClaimedOrder } from "./EligibleSheet";
import { formatPromisedDay } from "./formatPromisedDay";
import type { OrderPromiseFragment } from "./promise.generated";
import { TovoPromiseButton } from "./TovoPromiseButton";
import { useBrandedPromiseReporter } from "./useBrandedPromiseReporter";
import { useTovoPromiseInfoSheet } from "./useTovoPromiseInfoSheet";

interface Props {
  promise: OrderPromiseFragment;
  orderId: string;
  brokerId?: string;
  /** The promised day. Default: with its weekday. */
  date?: string;
}

/** Tells of an order that the app promised to bring in time, and lets the buyer claim what a late one is worth. */
export function PromiseHeading({
  promise,
  orderId,
  brokerId,
  date = formatPromisedDay(promise.maximumEstimatedDeliveryTime),
}: Props) {
  const { reportOrderImpression } = useBrandedPromiseReporter();
  const promised = date
    ? t("Promise.InformationSheet.DeliveredAfter", { date })
    : t("Promise.DeliveryGuaranteedBy");
  return (
    <TrackingPixel id={`promise-${orderId}`} onImpression={() => reportOrderImpression(promise, orderId)}>
      <VStack gap="space-8" alignItems="flex-start">
        <TovoPromiseButton
          size="compact"
          brandedPromise={promise}
          orderId={orderId}
          brokerId={brokerId}
          text={promise.status === "REDEEMED" ? t("Promise.MadeGood") : promised}
        />
        {promise.status === "ELIGIBLE" && brokerId && (
          <TovoPromiseClaimBanner brandedPromise={promise} orderId={orderId} brokerId={brokerId} />
        )}
      </VStack>
    </TrackingPixel>
  );
}

/** Offers the buyer what a late order is worth. */
function TovoPromiseClaimBanner({ brandedPromise, orderId, brokerId }: ClaimedOrder) {
  const { showClaimSheet } = useTovoPromiseInfoSheet();
  const { reportLearnMorePress } = useBrandedPromiseReporter();
  if (!brandedPromise.eligibleAmount) return null;
  const text = t("Promise.TovoPromiseClaim.claimTovoCash", {
    amount: formatMoneyV2(brandedPromise.eligibleAmount),
  });
  return (
    <BannerPrompt
      animateIn={false}
      alignSelf="stretch"
      iconProps={{ name: "tovo-cash", color: "text-brand" }}
      bannerPressLabel={text}
      onBannerPress={() => {
        showClaimSheet({ brandedPromise, orderId, brokerId });
        reportLearnMorePress(brandedPromise, brokerId);
      }}
      text={
        <Text variant="bodySmall" color="text-brand">
          {text}
        </Text>
      }
    />
  );
}
