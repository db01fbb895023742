import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { type LoadedProduct, useProductDetails } from "@/features/product/context";
import type { ProductVariantFragment } from "@/features/product/data/product.generated";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { LocalPickup } from "./LocalPickup";
import { PredictedShippingSection } from "./PredictedShippingSection";
import { ShippingLocationSelector } from "./ShippingLocationSelector";
import { displayArrivesBeforeChristmas, hasTovoPromiseBrand, isPredicted } from "./shippingChoice";
import type { ShippingFactsFragment } from "./shippingFacts.generated";
import { UnbrandedShippingFacts } from "./UnbrandedShippingFacts";

/** What the delivery of the chosen variant costs, when it comes, and where it goes. */
export function ProductDetailsShipping() {
  const {
    product,
    partialProduct,
    selectedVariant,
    showDropSection,
    optedOutOfNativeSubscriptions,
    shippingData,
    shippingLoading,
    deliveryPromiseSettings,
  } = useProductDetails();
  const loaded = product.value;
  const variant = selectedVariant.value;
  const known = loaded ?? partialProduct.value;
  const isSoldElsewhere = optedOutOfNativeSubscriptions.value && loaded?.requiresSellingPlan;
  if (!known || known.referral || showDropSection.value || isSoldElsewhere) return null;
  if (!loaded || !variant || shippingLoading.value) return <ShippingSectionPlaceholder />;
  const facts = shippingData.value;
  if (!facts?.requiresShipping) return null;
  const mayCelebrate = !!deliveryPromiseSettings.value?.holidayPredictionFormattingEnabled;
  return (
    <ShippingSection
      product={loaded}
      variant={variant}
      shippingData={facts}
      isHoliday={mayCelebrate && displayArrivesBeforeChristmas(facts.deliveryAt)}
    />
  );
}

interface Props {
  product: LoadedProduct;
  variant: ProductVariantFragment;
  shippingData: ShippingFactsFragment;
  isHoliday: boolean;
}

function ShippingSection({ product, variant, shippingData, isHoliday }: Props) {
  const { userHasPayAccount, payAddresses } = useUserPayAddresses();
  const { shippingFactsViewed } = useProductDetailsReportingProvider();
  const hasPrediction = isPredicted(shippingData);
  const hasDestination = userHasPayAccount && !!payAddresses;
  const pickupAddress = shippingData.nearestStorePickupLocation?.address;
  const brokerId = product.reze?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each variant and address.
  useEffect(() => {
    const holidayMessage =
      hasPrediction && isHoliday ? t("Store.PredictedShippingSection.ArrivesBeforeChristmas") : undefined;
    shippingFactsViewed({
      facts: shippingData,
      price: variant.price,
      hasTovoPromise: hasTovoPromiseBrand(shippingData),
      holidayMessage,
    });
  }, [shippingData.id]);

  return (
    <VStack {...LAYOUT} alignItems="flex-start">
      {hasPrediction ? (
        <>
          {hasDestination && <ShippingLocationSelector />}
          <PredictedShippingSection shippingData={shippingData} isHoliday={isHoliday} />
        </>
      ) : (
        <UnbrandedShippingFacts
          shippingData={shippingData}
          ids={{ brokerId, productId: product.id, variantId: variant.id }}
          hasDestination={hasDestination}
        />
      )}
      {pickupAddress?.city && (
        <LocalPickup pickupAddress={pickupAddress} productId={product.id} brokerId={brokerId} />
      )}
    </VStack>
  );
}

const LAYOUT = { paddingHorizontal: "screen-margin", paddingVertical: "space-8", gap: "space-4" } as const;

/** As high as what follows, or the buttons below would move. Where it goes is only told to who has a wallet. */
function ShippingSectionPlaceholder() {
  const { userHasPayAccount } = useUserPayAddresses();
  return (
    <Box {...LAYOUT} testID="ShippingSectionPlaceholder">
      {userHasPayAccount && <PlaceholderBox isText height={20} width="33%" />}
      <PlaceholderBox isText height={20} width="50%" />
    </Box>
  );
}
