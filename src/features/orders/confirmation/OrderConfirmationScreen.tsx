import { useEffect, useRef, useState } from "react";
import { useRawCustomerEventTracking } from "@/analytics/rawEvents/useRawCustomerEventTracking";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { GrowingIn } from "@/features/mini-entry-points/GrowingIn";
import { ProductOfferCard } from "@/features/mini-entry-points/ProductOfferCard";
import { useOpenBoughtProduct } from "@/features/orders/line-item/useOpenBoughtProduct";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { ExtensionTargetBox } from "@/shop/minis/extensions/ExtensionTargetBox";
import { useDevelopedBuild } from "@/shop/minis/extensions/useDevelopedBuild";
import { useMinisExtensions } from "@/shop/minis/extensions/useMinisExtensions";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useCopyToClipboard } from "@/shop/orders/useCopyToClipboard";
import { TovoCashBanner } from "@/shop/rewards/TovoCashBanner";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { ConfirmedLineItemFragment } from "./confirmation.generated";
import { OrderConfirmationHeader } from "./OrderConfirmationHeader";
import { OrderConfirmationOrderDetails } from "./OrderConfirmationOrderDetails";
import { type ConfirmedOrder, useOrderDetailsQuery } from "./useOrderDetailsQuery";
import { usePaidOrder } from "./usePaidOrder";

export interface OrderConfirmationParams
  extends Partial<Pick<CheckoutParams, "checkout" | "brokerId" | "rezeName">> {
  /** Absent when the confirmation opened before the order was known. */
  orderId?: string;
  corvaneOrderId?: string;
  /** Of the store's offer that the order may have used up. */
  discountCode?: string;
  /** Of the page view: the checkout's id. */
  pageValue?: string;
}

interface Props {
  route: { params: OrderConfirmationParams };
}

/** "Thank you": what was bought, where it goes, and what was paid. */
export function OrderConfirmationScreen({ route: { params } }: Props) {
  const { brokerId, rezeName } = params;
  const orderId = useOrderId(params);
  const { data, error, networkStatus, refetch, isLoading } = useOrderDetailsQuery(orderId);
  const order = data?.order;
  const isSettled = !isLoading && !!(data || error);
  const missing = isSettled ? null : undefined;
  const measured = usePerformanceMeasureProps({ interactiveData: order, networkStatus, error });
  const hasReferral = useFeatureFlag(FeatureFlag.OrderReferral, { valueIfUninitialized: false });
  const { navigateToStore } = useNavigateToStore();
  const openProduct = useOpenBoughtProduct();
  const copyOrderNumber = useCopyToClipboard({
    text: order?.orderNumber,
    pageType: PageType.OrderConfirmation,
    toastMsg: t("Checkout.OrderConfirmation.Header.Copied"),
    orderId,
  });
  const navigation = useTovoNavigation();
  const [isDetailsEndInView, setDetailsEndInView] = useState(false);
  useCheckoutCompletedEvent(params, order);

  const { send } = useActions(() => ({
    openStore() {
      const rezeId = order?.reze?.id ?? brokerId;
      if (rezeId) navigateToStore({ source: PageType.OrderConfirmation, params: { rezeId } });
    },
    openProduct: (item: ConfirmedLineItemFragment) => openProduct(item, { reze: order?.reze }),
  }));

  return (
    <ScrollableLayout
      screenName={PageType.OrderConfirmation}
      headerOptions={headerOptions}
      performanceMeasureProps={measured}
      // Who has just paid is told at once.
      renderAfterInteraction={false}
    >
      <OrderConfirmationHeader
        rezeName={rezeName ?? order?.reze?.name}
        rezeLogo={order?.reze?.visualTheme?.logoImage ?? missing}
        rezeWebsiteUrl={order?.reze?.websiteUrl}
        referral={hasReferral && !!order?.referral}
        orderNumber={order?.orderNumber ?? missing}
        onCopyOrderNumber={() => void copyOrderNumber()}
        handleMerchantLogoPress={send.openStore}
      />
      {isSettled && !order ? (
        <QueryErrorView
          title={t("Checkout.OrderConfirmation.Fallback.ErrorTitle")}
          description={t("Checkout.OrderConfirmation.Fallback.ErrorMessage")}
          refetch={refetch}
        />
      ) : (
        <>
          <OrderConfirmationOrderDetails
            order={order}
            onLineItemPress={send.openProduct}
            onShowDetails={
              order ? () => navigation.navigate("OrderReceipt", { orderId: order.id }) : undefined
            }
            isLoading={isLoading}
          />
          {/* Their end alone: with large text they are never on a small screen as a whole. */}
          <IntersectionObserver
            active={!!order?.hasMinisEnabled}
            onEnter={() => setDetailsEndInView(true)}
            onLeave={() => setDetailsEndInView(false)}
            style={endOfDetails}
          />
        </>
      )}
      {order?.tovoCashEarned && (
        <Box marginTop="space-16">
          <TovoCashBanner tovoCashEarned={order.tovoCashEarned} />
        </Box>
      )}
      {order?.hasMinisEnabled && order.corvaneOrderId && (
        <Box marginTop="space-16">
          <ProductOfferCard
            orderId={order.id}
            corvaneOrderId={order.corvaneOrderId}
            show={isDetailsEndInView}
          />
        </Box>
      )}
      {order?.corvaneOrderId && <MinisExtensions orderId={order.corvaneOrderId} />}
    </ScrollableLayout>
  );
}

const headerOptions = {};
/** What has no height is never seen. */
const endOfDetails = { height: 1, marginTop: -1 };
const extensionTarget = "tovo.order-confirmation-page.order-details.render-after";
/** Minis hear of an order only when it has been paid. */
const polling = { pollInterval: 300, pollTimeout: 5000 };

/** What minis add to the order, at the end of the page. */
function MinisExtensions({ orderId }: { orderId: string }) {
  const { isRenderedInMini } = useMiniAppContext();
  const { minisExtensions } = useMinisExtensions({
    entityId: CorvaneGID.order(orderId).URI,
    targets: [extensionTarget],
    skip: isRenderedInMini,
    ...polling,
  });
  const isDeveloped = useDevelopedBuild(extensionTarget) !== undefined;
  if (!isDeveloped && !minisExtensions.length) return null;
  return (
    <GrowingIn>
      <Box marginTop="space-16">
        <ExtensionTargetBox
          extensionTarget={extensionTarget}
          extensionInstances={minisExtensions}
          orderId={orderId}
          {...polling}
        />
      </Box>
    </GrowingIn>
  );
}

/** Finds an order that wasn't known yet, and announces it in the place of the checkout. */
function useOrderId(params: OrderConfirmationParams) {
  const { orderId, checkout, corvaneOrderId, brokerId, rezeName, discountCode } = params;
  const navigation = useTovoNavigation();
  const { order, hasFailed } = usePaidOrder({ cartId: checkout?.cartId, corvaneOrderId, skip: !!orderId });
  const isAnnounced = useRef(false);

  const { send } = useActions(() => ({
    announce() {
      if (isAnnounced.current) return;
      isAnnounced.current = true;
      produceEventBusEvent("order_confirmed", {
        orderId: order?.id ?? "",
        corvaneOrderId: order?.corvaneOrderId ?? corvaneOrderId,
        brokerId,
        discountCode,
      });
      // The receipt of what was paid may be there all the same.
      if (hasFailed) navigation.replace("OrderConfirmationFallback", { checkout, brokerId, rezeName });
    },
  }));
  const isSettled = !!order || hasFailed;
  useEffect(() => {
    if (isSettled) send.announce();
  }, [isSettled, send]);

  return orderId ?? order?.id;
}

/** Tells the merchant's own analytics, once an order. */
function useCheckoutCompletedEvent(
  { brokerId, checkout }: OrderConfirmationParams,
  order: ConfirmedOrder | null | undefined,
) {
  const { rawCustomerEventTrack } = useRawCustomerEventTracking();
  const { send } = useActions(() => ({
    track(corvaneOrderId: string) {
      void rawCustomerEventTrack({
        corvaneRezeId: order?.reze?.corvaneId,
        rezeId: brokerId,
        eventId: corvaneOrderId,
        eventName: "checkout_completed",
        eventType: "checkout_completed",
        cartToken: checkout?.cartId || undefined,
        products: order?.lineItems?.nodes.map(productOf) ?? [],
        totalPrice: Number(order?.totalPrice?.amount ?? 0),
        currency: order?.totalPrice?.currencyCode ?? "USD",
        tovoCashCampaignValue: order?.reze?.tovoCashCampaignValue,
        orderId: corvaneOrderId,
      });
    },
  }));
  const corvaneOrderId = order?.corvaneOrderId;
  useEffect(() => {
    if (corvaneOrderId) send.track(corvaneOrderId);
  }, [corvaneOrderId, send]);
}

const productOf = (item: ConfirmedLineItemFragment) => ({
  product_id: safeParseInt(item.corvaneProductId) || 0,
  product_title: item.productTitle,
  variant_price: Number(item.unitPrice?.amount ?? 0),
  variant_title: item.variantTitle ?? "",
  quantity: item.quantity || 1,
  currency: item.unitPrice?.currencyCode ?? "USD",
  variant_id: safeParseInt(item.corvaneVariantId) || undefined,
});
