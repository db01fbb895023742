import { NetworkStatus } from "@apollo/client";
import { computed, type ReadonlySignal, signal } from "@preact/signals-react";
import { useEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useActions, useConst } from "@/core/state/hooks";
import type { LoadedProduct } from "@/features/product/context";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useOnAppActivate } from "@/platform/appState";
import { ProductDetailsDocument, type ProductDetailsQuery } from "./product.generated";

/** How many variants come with a product. Few have more. */
export const VARIANTS_LIMIT = 250;

/** The server has answered, and has nothing to sell under that id. */
export const noVariants = new Error("No variants received");

interface Options {
  productId: string;
  /** The variant to show first. */
  initialVariantId?: string;
  /** The only ones that may be chosen. */
  includedVariantIds: ReadonlySignal<readonly string[] | undefined>;
  imageWidth: number;
}

/** The product that a page shows, as signals. A failed refresh leaves it as it is. */
export function useProductQuery({ productId, initialVariantId, includedVariantIds, imageWidth }: Options) {
  const query = useQuerySignal(ProductDetailsDocument, {
    variables: {
      productInput: { productId },
      variantsLimit: VARIANTS_LIMIT,
      imageWidth,
      skipUserContext: false,
    },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });

  const hasServerAnswered = useConst(() => signal(false));
  const state = useConst(() => {
    const answer = computed(() =>
      toLoadedProduct(query.data.value?.storefrontProduct, initialVariantId, includedVariantIds.value),
    );
    // What a cached answer says of the way into a drop may be long past.
    const isWithheld = computed(() => {
      const drop = answer.value?.productDrop;
      return Boolean(
        drop?.isActive && (drop.isGeoGated || drop.challenges?.length) && !hasServerAnswered.value,
      );
    });
    const product = computed(() => (isWithheld.value ? undefined : answer.value));
    const error = computed(() => {
      const isAnswered = query.networkStatus.value === NetworkStatus.ready && query.data.value !== undefined;
      return query.error.value ?? (isAnswered && !answer.value ? noVariants : undefined);
    });
    // Another try after a failure counts, too.
    const loading = computed(() => query.networkStatus.value < NetworkStatus.ready && !product.value);
    return { product, error, loading };
  });
  useEffect(
    () =>
      query.networkStatus.subscribe((status) => {
        if (status === NetworkStatus.ready) hasServerAnswered.value = true;
      }),
    [query, hasServerAnswered],
  );

  const { send } = useActions(() => ({
    // The page shows a failure where it has nothing else.
    refetch: () =>
      query.refetch().then(
        () => undefined,
        () => undefined,
      ),
  }));
  useEventBusConsumer({
    eventIds: [
      "buy_buttons_add_to_cart_failed",
      "pay_phone_number_confirmed",
      "pay_phone_number_removed",
      "pay_preferred_address_updated",
      "preferred_address_changed",
      "product_drop_access_granted",
      "product_drop_countdown_end",
    ],
    observer: send.refetch,
  });
  useOnAppActivate(() => {
    // A drop keeps its own time.
    if (!query.data.peek()?.storefrontProduct?.productDrop) return send.refetch();
  });
  return { ...state, refetch: send.refetch };
}

function toLoadedProduct(
  answer: ProductDetailsQuery["storefrontProduct"] | undefined,
  initialVariantId: string | undefined,
  includedVariantIds: readonly string[] | undefined,
): LoadedProduct | undefined {
  const all = answer?.variants?.nodes ?? [];
  const included = all.filter(({ id }) => includedVariantIds?.some((other) => isSame(id, other)));
  const variants = included.length ? included : all;
  const [first] = variants;
  if (!answer || !first) return undefined;
  const initialVariant =
    variants.find(({ id }) => initialVariantId && isSame(id, initialVariantId)) ??
    variants.find(({ availableForSale }) => availableForSale) ??
    first;
  return { ...answer, variants, initialVariant };
}
