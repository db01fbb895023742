import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useConst } from "@/core/state/hooks";
import type { ProductDetails } from "@/features/product/context";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { ProductShippingFactsDocument } from "./shippingFacts.generated";

type Page = Pick<ProductDetails, "product" | "selectedVariant" | "showDropSection">;

/** How the chosen variant comes to the user's address, as signals. What holds for one address is wrong for the next. */
export function useShippingFacts({ product, selectedVariant, showDropSection }: Page) {
  const asked = useConst(() =>
    computed(() =>
      product.value && !product.value.referral && !showDropSection.value
        ? selectedVariant.value?.id
        : undefined,
    ),
  );
  const query = useQuerySignal(ProductShippingFactsDocument, {
    variables: { brokerId: product.value?.reze?.id ?? "", variantId: asked.value ?? "" },
    skip: !asked.value,
    fetchPolicy: "cache-and-network",
    // The product can be bought without them.
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["pay_address_added", "pay_phone_number_confirmed", "pay_preferred_address_updated"],
    observer: () => {
      if (asked.peek()) void query.refetch().catch(() => undefined);
    },
  });
  return useConst(() => {
    const variant = computed(() => {
      const answer = query.data.value?.storefrontProductVariant;
      return answer && asked.value && isSame(answer.id, asked.value) ? answer : undefined;
    });
    return {
      shippingData: computed(() => variant.value?.shippingFacts ?? undefined),
      shippingLoading: computed(
        () => query.networkStatus.value === NetworkStatus.refetch || (query.loading.value && !variant.value),
      ),
      shippingError: query.error,
      deliveryPromiseSettings: computed(() => query.data.value?.deliveryPromiseSettings ?? undefined),
    };
  });
}
