import { useComputed, useSignal } from "@preact/signals-react";
import { useEffect, useLayoutEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { type LoadedProduct, useProductDetails } from "@/features/product/context";
import type { ProductVariantFragment } from "@/features/product/data/product.generated";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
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
  const destination = useDestination();
  const loaded = product.value;
  const variant = selectedVariant.value;
  const known = loaded ?? partialProduct.value;
  const isSoldElsewhere = optedOutOfNativeSubscriptions.value && loaded?.requiresSellingPlan;
  if (!known || known.referral || showDropSection.value || isSoldElsewhere) return null;
  if (!loaded || !variant || shippingLoading.value) {
    return <ShippingSectionPlaceholder destination={destination} />;
  }
  const facts = shippingData.value;
  if (!facts?.requiresShipping) return null;
  const mayCelebrate = !!deliveryPromiseSettings.value?.holidayPredictionFormattingEnabled;
  return (
    <ShippingSection
      product={loaded}
      variant={variant}
      shippingData={facts}
      destination={destination}
      isHoliday={mayCelebrate && displayArrivesBeforeChristmas(facts.deliveryAt)}
    />
  );
}

type Destination = "known" | "loading" | "empty" | undefined;

/**
 * The line that says where the product goes, for who has a wallet. That is often known late: the line has its place
 * before the buttons below can be pressed, and keeps it also when it stays empty.
 */
function useDestination(): Destination {
  const { product } = useProductDetails();
  const { userHasPayAccount, payAddresses, isAccountLoading } = useUserPayAddresses();
  const isKnown = userHasPayAccount && !!payAddresses;
  const isExpected = isKnown || isAccountLoading;
  const hasLine = useSignal(isExpected);
  useLayoutEffect(() => {
    if (isExpected) hasLine.value = true;
  }, [hasLine, isExpected]);
  const { hasRoom } = useRoomAbove({ isThere: hasLine, isPageShown: useComputed(() => !!product.value) });
  if (!hasLine.value || !hasRoom.value) return undefined;
  if (isKnown) return "known";
  return isAccountLoading ? "loading" : "empty";
}

interface Props {
  product: LoadedProduct;
  variant: ProductVariantFragment;
  shippingData: ShippingFactsFragment;
  destination: Destination;
  isHoliday: boolean;
}

function ShippingSection({ product, variant, shippingData, destination, isHoliday }: Props) {
  const { shippingFactsViewed } = useProductDetailsReportingProvider();
  const hasPrediction = isPredicted(shippingData);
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
      {destination !== "known" && <DestinationPlace destination={destination} />}
      {hasPrediction ? (
        <>
          {destination === "known" && <ShippingLocationSelector />}
          <PredictedShippingSection shippingData={shippingData} isHoliday={isHoliday} />
        </>
      ) : (
        <UnbrandedShippingFacts
          shippingData={shippingData}
          ids={{ brokerId, productId: product.id, variantId: variant.id }}
          hasDestination={destination === "known"}
        />
      )}
      {pickupAddress?.city && (
        <LocalPickup pickupAddress={pickupAddress} productId={product.id} brokerId={brokerId} />
      )}
    </VStack>
  );
}

const LAYOUT = { paddingHorizontal: "screen-margin", paddingVertical: "space-8", gap: "space-4" } as const;

const LINE_HEIGHT = 20;

/** As high as what follows, or the buttons below would move. */
const ShippingSectionPlaceholder = ({ destination }: { destination: Destination }) => (
  <Box {...LAYOUT} testID="ShippingSectionPlaceholder">
    <DestinationPlace destination={destination} />
    <PlaceholderBox isText height={LINE_HEIGHT} width="50%" />
  </Box>
);

function DestinationPlace({ destination }: { destination: Destination }) {
  const height = useAccessibleSize(LINE_HEIGHT);
  if (!destination) return null;
  if (destination === "empty") return <Box height={height} />;
  return <PlaceholderBox isText height={LINE_HEIGHT} width="33%" />;
}
