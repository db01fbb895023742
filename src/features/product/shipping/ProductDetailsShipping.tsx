import { NetworkStatus } from "@apollo/client";
import { useEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { type LoadedProduct, useProductDetails } from "@/features/product/context";
import type { ProductVariantFragment } from "@/features/product/data/product.generated";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { LocalPickup } from "./LocalPickup";
import { PredictedShippingSection } from "./PredictedShippingSection";
import { ShippingLocationSelector } from "./ShippingLocationSelector";
import { displayArrivesBeforeChristmas, hasTovoPromiseBrand } from "./shippingChoice";
import { ProductShippingFactsDocument, type ShippingFactsFragment } from "./shippingFacts.generated";
import { UnbrandedShippingFacts } from "./UnbrandedShippingFacts";

/** What the delivery of the chosen variant costs, when it comes, and where it goes. */
export function ProductDetailsShipping() {
  const { product, partialProduct, selectedVariant, showDropSection, optedOutOfNativeSubscriptions } =
    useProductDetails();
  const loaded = product.value;
  const variant = selectedVariant.value;
  const known = loaded ?? partialProduct.value;
  const isSoldElsewhere = optedOutOfNativeSubscriptions.value && loaded?.requiresSellingPlan;
  if (!known || known.referral || showDropSection.value || isSoldElsewhere) return null;
  return loaded && variant ? (
    <VariantShipping product={loaded} variant={variant} />
  ) : (
    <ShippingSectionPlaceholder />
  );
}

interface Props {
  product: LoadedProduct;
  variant: ProductVariantFragment;
}

function VariantShipping({ product, variant }: Props) {
  const { data, loading, networkStatus, refetch } = useQuery(ProductShippingFactsDocument, {
    variables: { brokerId: product.reze?.id ?? "", variantId: variant.id },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The product can be bought without them.
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["pay_address_added", "pay_phone_number_confirmed", "pay_preferred_address_updated"],
    observer: () => void refetch().catch(() => undefined),
  });
  const facts = data?.storefrontProductVariant?.shippingFacts;
  // What holds for one address would be wrong for the next.
  const isOfFormerAddress = networkStatus === NetworkStatus.refetch;
  if (isOfFormerAddress || (loading && !facts)) return <ShippingSectionPlaceholder />;
  if (!facts?.requiresShipping) return null;
  const mayCelebrate = !!data?.deliveryPromiseSettings?.holidayPredictionFormattingEnabled;
  return (
    <ShippingSection
      product={product}
      variant={variant}
      shippingData={facts}
      isHoliday={mayCelebrate && displayArrivesBeforeChristmas(facts.deliveryAt)}
    />
  );
}

function ShippingSection({
  product,
  variant,
  shippingData,
  isHoliday,
}: Props & { shippingData: ShippingFactsFragment; isHoliday: boolean }) {
  const { userHasPayAccount, payAddresses } = useUserPayAddresses();
  const { shippingFactsViewed } = useProductDetailsReportingProvider();
  const { id, shipsToUser, deliveryAt, brandedPromise, presentmentTemplate } = shippingData;
  // The store's own sentences tell the day too, but not who stands by it.
  const isPredicted = shipsToUser !== false && !!deliveryAt && (!!brandedPromise || !presentmentTemplate);
  const hasDestination = userHasPayAccount && !!payAddresses;
  const pickupAddress = shippingData.nearestStorePickupLocation?.address;
  const brokerId = product.reze?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each variant and address.
  useEffect(() => {
    const holidayMessage =
      isPredicted && isHoliday ? t("Store.PredictedShippingSection.ArrivesBeforeChristmas") : undefined;
    shippingFactsViewed({
      facts: shippingData,
      price: variant.price,
      hasTovoPromise: hasTovoPromiseBrand(shippingData),
      holidayMessage,
    });
  }, [id]);

  return (
    <VStack {...LAYOUT} alignItems="flex-start">
      {isPredicted ? (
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

const ShippingSectionPlaceholder = () => (
  <Box {...LAYOUT} testID="ShippingSectionPlaceholder">
    <PlaceholderBox isText height={20} width="33%" />
    <PlaceholderBox isText height={20} width="50%" />
  </Box>
);
