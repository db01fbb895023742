import { useComputed } from "@preact/signals-react";
import { useEffect, useRef } from "react";
import { useCampaignAttributionTracking } from "@/analytics/attribution/useCampaignAttributionTracking";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { usePreviousPageViewUuid } from "@/analytics/usePreviousPageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { useProductDetails } from "@/features/product/context";
import { isImageContentType } from "@/features/product/media/mediaItems";
import { isSamePicture } from "@/features/product/media/pageMedia";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { BoostedEntity, boostedEntityImpression } from "@/features/store/cash-offer/boostedEntityImpression";
import { useStorePrefetch } from "@/features/store/useLazyStorePrefetch";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { timeStats } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { AskableItem } from "@/shop/agent/AskableItem";
import { TriggerOnceIf } from "./TriggerOnceIf";

/** What the page does unseen. */
export const ProductDetailsSideEffects = () => (
  <>
    <CampaignReport />
    <LoadTimeReport />
    <StoreAhead />
    <ViewedReport />
    <PictureReport />
    <AskableProduct />
    <StorefrontCheckoutConfirmer />
  </>
);

function CampaignReport() {
  const { interactive, storefrontProductError, product, partialProduct, route } = useProductDetails();
  const { productId, referralPageType, referralPageValue, referralSectionName } = route.peek().params ?? {};
  const isReferral = useComputed(() => (product.value ?? partialProduct.value)?.referral ?? undefined);
  useCampaignAttributionTracking({
    pageType: PageType.Product,
    pageValue: productId,
    isLoaded: interactive,
    error: storefrontProductError,
    previousPageType: referralPageType ?? undefined,
    previousPageValue: referralPageValue,
    previousSectionName: referralSectionName,
    previousPageViewUuid: usePreviousPageViewUuid(),
    isReferral,
  });
  return null;
}

/** Times each stretch of loading. */
function LoadTimeReport() {
  const { storefrontProductLoading, storefrontProductError } = useProductDetails();
  const isRecording = useRef(false);
  const isLoading = storefrontProductLoading.value;
  const hasFailed = !!storefrontProductError.value;
  useEffect(() => {
    if (!isRecording.current) timeStats.startRecording("ProductScreenLoadTime");
    isRecording.current = isLoading;
    if (!isLoading) timeStats.reportRecording("ProductScreenLoadTime", { success: !hasFailed });
  }, [isLoading, hasFailed]);
  return null;
}

/** The way to the store is short from here, also for a reward that it has raised. */
function StoreAhead() {
  const { reze, incentive, nonCriticalProductDetailsDeferred } = useProductDetails();
  const { reportEvent } = useQuillet();
  const { pageViewUuid } = usePageViewUuid();
  const isReported = useRef(false);
  const rezeId = reze.value?.id;
  useStorePrefetch(rezeId, { skip: nonCriticalProductDetailsDeferred.value });

  const boostCampaign = incentive.value?.boosted;
  useEffect(() => {
    const impression = boostedEntityImpression({
      boostedEntity: BoostedEntity.Product,
      rezeId,
      boostCampaign,
      pageType: PageType.Product,
      pageViewUuid,
    });
    if (!impression || isReported.current) return;
    isReported.current = true;
    reportEvent(impression);
  }, [rezeId, boostCampaign, pageViewUuid, reportEvent]);
  return null;
}

/** The store's page shows what was looked at last. */
function ViewedReport() {
  const { product, reze } = useProductDetails();
  const productId = product.value?.id;
  const rezeId = reze.value?.id;
  useEffect(() => {
    if (productId && rezeId) produceEventBusEvent("product_page_viewed", { rezeId });
  }, [productId, rezeId]);
  return null;
}

function AskableProduct() {
  const { product, media } = useProductDetails();
  const { id: productId, title } = product.value ?? {};
  if (!productId || !title) return null;
  const imageUrl = media.value.find(isImageContentType)?.image?.url;
  return <AskableItem item={{ type: "product", id: `product ${productId}`, productId, title, imageUrl }} />;
}

/** A card's picture that isn't the product's first: the page has changed it under the user's eyes. */
function PictureReport() {
  const { product, media, partialImageShown } = useProductDetails();
  const { mismatchedImageShown } = useProductDetailsReportingProvider();
  const [first] = product.value ? media.value : [];
  const placeholder = partialImageShown.value;
  return (
    <TriggerOnceIf
      condition={!!first}
      callback={() => {
        if (!first || !placeholder || isSamePicture(first, placeholder)) return;
        mismatchedImageShown(placeholder, first);
      }}
    />
  );
}

/** Milliseconds, for the store's page to be gone. */
const BEFORE_TOAST = 750;

/** After a purchase on the store's own page, leads to the order once the user is back. */
export function StorefrontCheckoutConfirmer() {
  const { reze } = useProductDetails();
  const navigation = useTovoNavigation();
  const toast = useToast();
  const hasBought = useRef(false);
  const { send } = useActions(() => ({
    async confirm() {
      if (!hasBought.current) return;
      hasBought.current = false;
      produceEventBusEvent("storefront_webview_order_confirmed");
      await sleep(BEFORE_TOAST);
      toast.showCta({
        text: t("Products.StorefrontWebviewCheckoutConfirmation.Title", { rezeName: reze.peek()?.name }),
        ctaText: t("Products.StorefrontWebviewCheckoutConfirmation.CtaLabel"),
        ctaMaxWidth: 110,
        onCta: () => navigation.navigate("Orders", { screen: "Orders.Index" }),
      });
    },
  }));
  useEventBusConsumer({
    eventId: "storefront_webview_checkout_completed",
    observer: () => {
      hasBought.current = true;
    },
  });
  // The store's page can lie over this one without taking its focus. And all the products that the user came by have
  // heard of the purchase: only the one that they are back at speaks of it.
  useEventBusConsumer({
    eventId: "storefront_webview_closed",
    observer: () => {
      if (navigation.isFocused()) void send.confirm();
      else hasBought.current = false;
    },
  });
  useEffect(() => navigation.addListener("focus", () => void send.confirm()), [navigation, send]);
  return null;
}
