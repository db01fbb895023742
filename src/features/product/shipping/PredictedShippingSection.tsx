import { useEffect } from "react";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { formatPromisedDay } from "@/features/orders/promise/formatPromisedDay";
import { TovoPromiseButton } from "@/features/orders/promise/TovoPromiseButton";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { SvgUriWithCache } from "@/shared/components/images/SvgUriWithCache";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { hasTovoPromiseBrand, wordingOf } from "./shippingChoice";
import type { ShippingFactsFragment } from "./shippingFacts.generated";

interface Props {
  shippingData: ShippingFactsFragment;
  /** It comes in time for the holidays, and may say so. */
  isHoliday: boolean;
}

/** The day on which the product comes and what that costs, in one sentence. */
export function PredictedShippingSection({ shippingData, isHoliday }: Props) {
  const isNext = useFeatureFlag(FeatureFlag.NewDeliveryPromise, { valueIfUninitialized: false });
  const { colors } = useTheme();
  const { deliveryAt, cost, brandedPromise } = shippingData;
  const handle = brandedPromise?.handle;
  useEffect(
    () =>
      increment(AcceptedMetric.ProductPredictionRendered, handle ? { brandedPromise: handle } : undefined),
    [handle],
  );
  if (!deliveryAt) return null;
  const wording = wordingOf(shippingData, { isHoliday, isNext });
  const logo = brandedPromise?.compactLogo?.url;
  return (
    <>
      <HStack alignItems="center" flexWrap="wrap" columnGap="space-8" rowGap="space-4">
        <Text variant="bodySmall" flexShrink={1}>
          {t(`Store.PredictedShippingSection.${wording.group}.${wording.cost}`, {
            maxDeliveryDays: formatPromisedDay(deliveryAt),
            amount: formatMoneyV2(cost),
          })}
        </Text>
        {logo &&
          (hasTovoPromiseBrand(shippingData) ? (
            <TovoPromiseButton size="compact" src={logo} />
          ) : (
            // What others promise, the app can't explain.
            <SvgUriWithCache uri={logo} width={64} height={12} color={colors["text-brand"]} />
          ))}
      </HStack>
      {isHoliday && (
        <Text variant="bodySmall">
          {t(
            isNext
              ? `Store.PredictedShippingSection.${wording.group}.arrivesBeforeChristmas`
              : "Store.PredictedShippingSection.ArrivesBeforeChristmas",
          )}
        </Text>
      )}
    </>
  );
}
