import { useApolloClient } from "@apollo/client/react";
import { computed, signal } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { useEffect, useLayoutEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { whenIdle } from "@/core/lib/whenIdle";
import { useActions, useConst } from "@/core/state/hooks";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type {
  LineItemAttribute,
  LoadedProduct,
  ProductDetails,
  ProductPageParams,
} from "@/features/product/context";
import { getMinimumVersionChallengeMet, isDropGated } from "@/features/product/drops/challenges";
import type { ShownMediaItem } from "@/features/product/media/mediaItems";
import {
  computeMedia,
  deriveMaxAspectRatioFromMedia,
  modelSourceOf,
} from "@/features/product/media/pageMedia";
import { useShippingFacts } from "@/features/product/shipping/useShippingFacts";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { increment } from "@/observability/metrics";
import { randomUUID } from "@/platform/random";
import {
  type StorefrontWebViewParams,
  useNavigateToStorefrontWebview,
} from "@/shop/storefront/useNavigateToStorefrontWebview";
import { readPartialProduct } from "./partialProduct";
import { ProductQuantityLimitsDocument } from "./product.generated";
import { productImageWidth } from "./productImageWidth";
import { useProductQuery } from "./useProductQuery";
import { useVariantChoice } from "./useVariantChoice";

/** Everything that the sections of one product page share. */
export function useProductPage(): ProductDetails {
  const { key, params } = useRoute() as { key: string; params?: ProductPageParams };
  const productId = params?.productId ?? "";
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const openStorefront = useNavigateToStorefrontWebview();
  const showsGuestOffers = useFeatureFlag(FeatureFlag.GuestOffers, { valueIfUninitialized: false });
  const { isGuestUser } = useAuthentication();
  const imageWidth = useConst(() => productImageWidth());

  const route = useConst(() => signal<{ key?: string; params?: ProductPageParams }>({ key, params }));
  const includedVariantIds = useConst(() => computed(() => route.value.params?.includedVariantIds));
  const query = useProductQuery({
    productId,
    initialVariantId: params?.variantId,
    includedVariantIds,
    imageWidth,
  });
  const choice = useVariantChoice({
    product: query.product,
    productId,
    params,
    includedVariantIds,
    imageWidth,
  });

  const state = useConst(() => {
    const { product } = query;
    const { variants, selectedVariant, optionsTree } = choice;
    const webViewRendered = signal(false);
    const ofMinis = signal<{ readonly [handle: string]: readonly LineItemAttribute[] }>({});
    const webviewNavigationId = signal(randomUUID());
    // Once: what the card knew doesn't change while the page loads.
    const known = readPartialProduct(client.cache, { productId, brokerId: params?.brokerId }, imageWidth);
    const partialProduct = signal(known);
    const partialImageShown = selectedVariant.peek() ? undefined : known?.media[0];
    const reze = computed(() => product.value?.reze ?? undefined);
    const interactive = computed(() => product.value !== undefined);
    const showDropSection = computed(() => isDropGated(product.value?.productDrop));

    const media = computed((): readonly ShownMediaItem[] => {
      const { media: all } = product.value ?? {};
      if (!product.value || !selectedVariant.value) return known?.media ?? [];
      const { variantImage } = selectedVariant.value;
      return computeMedia(all?.nodes ?? [], variants.value, variantImage, partialImageShown);
    });
    const storefrontWebViewParams = computed((): StorefrontWebViewParams | undefined => {
      const uri = route.value.params?.webUrl || product.value?.onlineStoreUrl || known?.url;
      if (!uri) return undefined;
      return {
        uri,
        context: PageType.Product,
        rezeName: reze.value?.name ?? known?.reze?.name ?? "",
        productNavigationId: webviewNavigationId.value,
        allowUriQueryParams: true,
        variant: {
          type: "product",
          id: productId,
          isReferral: product.value?.referral ?? known?.referral ?? false,
        },
      };
    });

    return {
      ...query,
      partialProduct,
      reze,
      reviews: computed(() => {
        if (product.value) return product.value.reviewAnalytics ?? undefined;
        const { averageRating = null, count = null } = known?.reviewAnalytics ?? {};
        return { averageRating, totalRatings: count };
      }),
      productDiscount: computed(() => product.value?.discounts?.[0]),
      interactive,
      nonCriticalProductDetailsDeferred: signal(true),
      feedDeferred: signal(true),
      showFullScreenSpinner: signal(false),
      showingInitialVariant: computed(() => selectedVariant.value === product.value?.initialVariant),
      showDropSection,
      showVariantPicker: computed(
        () =>
          !showDropSection.value &&
          optionsTree.value !== undefined &&
          Boolean(product.value?.options?.some(({ values }) => values.length > 1)),
      ),
      isFavorite: computed(
        () => selectedVariant.value?.inDefaultProductList ?? known?.inDefaultProductList ?? false,
      ),
      quantity: signal(1),
      setMiniLineItemAttributes({ handle }: { handle: string }, attributes: readonly LineItemAttribute[]) {
        ofMinis.value = { ...ofMinis.peek(), [handle]: attributes };
      },
      quantityLimits: computed(() => product.value?.quantityLimits ?? {}),
      lineItemAttributes: computed(() => [
        ...(route.value.params?.attributes ?? []),
        ...Object.values(ofMinis.value).flat(),
      ]),
      buyButtonsEnabled: signal(true),
      optedOutOfNativeSubscriptions: computed(
        () => isSoldByPlan(product.value) && reze.value?.nativeSubscriptionsEnabled === false,
      ),
      // A product that is sold there alone has its own way there, and a drop can't be walked around.
      showStorefrontLink: computed(
        () => !!storefrontWebViewParams.value && !product.value?.referral && !showDropSection.value,
      ),
      storefrontWebViewParams,
      webviewNavigationId,
      webViewRendered,
      media,
      modelSource: computed(() => modelSourceOf(product.value?.media?.nodes ?? [])),
      partialImageShown: signal(partialImageShown),
      maxImageAspectRatio: computed(() => deriveMaxAspectRatioFromMedia(media.value)),
      route,
      incentive: computed(() => {
        if (isGuestUser.value && !showsGuestOffers) return null;
        return normalizeTovoCashIncentiveV2(reze.value?.tovoCashIncentive);
      }),
    };
  });
  const { product, interactive, nonCriticalProductDetailsDeferred, webViewRendered } = state;
  const { storefrontWebViewParams, showDropSection } = state;
  const shipping = useShippingFacts({ product, selectedVariant: choice.selectedVariant, showDropSection });

  useLayoutEffect(() => {
    route.value = { key, params };
  }, [route, key, params]);

  useEffect(() => {
    let cancel: (() => void) | undefined;
    const stop = interactive.subscribe((isReady) => {
      if (!isReady || cancel) return;
      cancel = whenIdle(() => {
        nonCriticalProductDetailsDeferred.value = false;
      });
    });
    return () => {
      stop();
      cancel?.();
    };
  }, [interactive, nonCriticalProductDetailsDeferred]);

  const { send } = useActions(() => ({
    async refetchProductQuantityLimitRemaining() {
      await client
        .query({
          query: ProductQuantityLimitsDocument,
          variables: { productInput: { productId } },
          fetchPolicy: "network-only",
        })
        // The limit of before stays; the server checks each purchase.
        .catch(() => undefined);
    },
    navigateToStorefrontWebview() {
      const target = storefrontWebViewParams.peek();
      if (target) openStorefront(target);
    },
    /** This page can't show the drop, and would stand above the way back. */
    leaveForNewerVersion() {
      navigation.goBack();
      navigation.navigate("UpgradeApp");
    },
    leaveForStorefront(error: unknown) {
      increment("ProductDetailsOptionsTreeError");
      const { reze, encodedVariantExistence } = product.peek() ?? {};
      bugsnag.error(error, (report) =>
        report.addMetadata("product", { productId, rezeId: reze?.id, encodedVariantExistence }),
      );
      if (webViewRendered.peek() || !params?.webUrl) return;
      webViewRendered.value = true;
      send.navigateToStorefrontWebview();
    },
  }));

  useEffect(() => {
    let isToldOnce = false;
    return product.subscribe((loaded) => {
      if (isToldOnce || getMinimumVersionChallengeMet(loaded?.productDrop)) return;
      isToldOnce = true;
      send.leaveForNewerVersion();
    });
  }, [product, send]);
  useEffect(() => {
    let isToldOnce = false;
    return choice.optionsTreeError.subscribe((error) => {
      if (error === undefined || isToldOnce) return;
      isToldOnce = true;
      send.leaveForStorefront(error);
    });
  }, [choice.optionsTreeError, send]);

  useEventBusConsumer({
    eventIds: ["pay_preferred_address_updated", "preferred_address_changed"],
    observer: choice.actions.handleAddressChange,
  });
  useEventBusConsumer({
    eventId: "order_confirmed",
    observer: send.refetchProductQuantityLimitRemaining,
  });

  return useConst(() => ({
    ...state,
    ...shipping,
    storefrontProductLoading: query.loading,
    storefrontProductError: query.error,
    variants: choice.variants,
    selectedVariant: choice.selectedVariant,
    chosenOptions: choice.chosenOptions,
    isChoiceUnavailable: choice.isChoiceUnavailable,
    optionsTree: choice.optionsTree,
    loadingIndividualVariant: choice.loadingIndividualVariant,
    actions: {
      ...choice.actions,
      refetchStorefrontProduct: query.refetch,
      refetchProductQuantityLimitRemaining: send.refetchProductQuantityLimitRemaining,
      navigateToStorefrontWebview: send.navigateToStorefrontWebview,
      setMiniLineItemAttributes: state.setMiniLineItemAttributes,
    },
  }));
}

const isSoldByPlan = (product: LoadedProduct | undefined) =>
  Boolean(
    product?.requiresSellingPlan ||
      product?.variants.some(({ sellingPlanAllocations }) => sellingPlanAllocations?.nodes.length),
  );
