import { useComputed } from "@preact/signals-react";
import { NavigationRouteContext } from "@react-navigation/native";
import { useCallback, useContext, useEffect, useRef } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { PromotionsInlineBanner } from "@/features/promotions/PromotionsInlineBanner";
import { usePromotionInlineContent } from "@/features/promotions/usePromotionInlineContent";
import { SnowflakeDecorator } from "@/features/shopping-event/SnowflakeDecorator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useAppState, useInUnderCart } from "@/navigation/underCart/appState";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { useOnAppActivate } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useCarts } from "@/shop/cart/carts";
import { useContinueToCheckout } from "@/shop/checkout/useContinueToCheckout";
import { cartReferrers } from "@/shop/checkout/useStartCheckout";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { CartListItem } from "./card/CartListItem";
import { useCartReports } from "./cartReports";
import type { Cart } from "./data/cart";
import { hasWaitingChoice } from "./data/quantityChoices";
import { CartLineItem } from "./line/CartLineItem";
import { EmptyCart } from "./sheet/EmptyCart";
import { type LineTarget, useCartController } from "./useCartController";
import { useCartHeader } from "./useCartHeader";

/** Milliseconds that the carts wait for the promotion above them. */
const PATIENCE = 1000;

/** Every cart of the user, one a store. It lies under the tabs, and opens like other screens above a mini. */
export function CartScreen() {
  const { carts, loading, error, refreshing, hasNextPage, refetch, fetchMore } = useCarts();
  const { continueToCheckout } = useContinueToCheckout();
  const measured = usePerformanceMeasureProps({ interactiveData: !loading.value, error: error.value });
  const isUnderTabs = useInUnderCart();
  const { underCartState } = useAppState();
  const promotion = usePromotionInlineContent({
    screenName: "cart",
    isPageShown: useComputed(
      () => (!isUnderTabs || underCartState.value.open) && (!loading.value || carts.value.length > 0),
    ),
    patience: PATIENCE,
  });
  useOnAppActivate(refetch);
  const isOpen = !isUnderTabs || underCartState.value.open;
  useEffect(() => {
    // What is shown has been out of date since: its prices, or that it is still to be paid.
    if (isOpen && error.peek()) void refetch();
  }, [isOpen, error, refetch]);
  usePayWhenOpened(isUnderTabs);

  const renderCart = useCallback(
    ({ item, index }: { item: Cart; index: number }) => (
      <CartRow cart={item} cartIndex={index} onCheckout={continueToCheckout} />
    ),
    [continueToCheckout],
  );
  const isEmpty = carts.value.length === 0;
  const promotionDisplay = promotion.promotionDisplay.value;
  return (
    <SnowflakeDecorator color="bg-fill-tertiary">
      <PagedListScreen
        screenName={PageType.CartList}
        headerOptions={useCartHeader(isUnderTabs)}
        performanceMeasureProps={measured}
        data={carts.value}
        renderItem={renderCart}
        keyExtractor={({ reze }) => reze.id}
        estimatedItemSize={420}
        loading={(loading.value && isEmpty) || !promotion.isReady.value}
        ListHeaderComponent={
          promotionDisplay ? (
            <Box paddingBottom="space-12">
              <PromotionsInlineBanner
                {...promotionDisplay}
                testID="CART_PROMOTIONS_INLINE_BANNER"
                handle={promotion.promotionHandle.value}
                componentId={promotion.componentId.value}
              />
            </Box>
          ) : undefined
        }
        LoadingComponent={CartPlaceholder}
        ListEmptyComponent={
          error.value ? (
            <QueryErrorView refetch={refetch} />
          ) : (
            <EmptyCart noBottomBorder title={t("Cart.Empty.Title")} subtitle={t("Cart.Empty.Subtitle")} />
          )
        }
        hasNextPage={hasNextPage.value}
        onEndReached={fetchMore}
        onRefresh={() => void refetch()}
        refreshing={refreshing.value}
      />
    </SnowflakeDecorator>
  );
}

/** Who opened the carts in order to pay one goes on to its checkout, once for each wish. */
function usePayWhenOpened(isUnderTabs: boolean) {
  const { underCartState } = useAppState();
  const { continueToCheckout } = useContinueToCheckout();
  const handled = useRef(new Set<string>());
  const route = useContext(NavigationRouteContext);
  const { open, params } = isUnderTabs ? underCartState.value : { open: true, params: route?.params };
  const { cart, idempotencyKey } = (params ?? {}) as { cart?: Cart; idempotencyKey?: string };
  const wish = open && cart ? idempotencyKey : undefined;
  const { send } = useActions(() => ({
    pay() {
      if (!cart || !wish || handled.current.has(wish)) return;
      handled.current.add(wish);
      void continueToCheckout({ cart, referrer: cartReferrers.upsell });
    },
  }));
  // The screen may be drawn for the first time because of the wish.
  useEffect(() => {
    if (wish) send.pay();
  }, [wish, send]);
}

interface CartRowProps {
  cart: Cart;
  cartIndex: number;
  onCheckout: (request: { cart: Cart }) => void;
}

function CartRow({ cart, cartIndex, onCheckout }: CartRowProps) {
  const controller = useCartController();
  const reports = useCartReports();
  const showOptions = useListSheet();
  const { navigateToStore } = useNavigateToStore();

  const { send } = useActions(() => ({
    openOptions: (target: LineTarget) =>
      showOptions(
        [
          {
            text: t("Cart.LineItem.Options.MoveToFavorites"),
            iconName: "favorites",
            onPress: () => void controller.handleMoveLineItemToFavorites(target),
          },
          {
            text: t("Cart.LineItem.Options.RemoveFromCart"),
            iconName: "delete",
            iconColor: "text-critical",
            color: "text-critical",
            onPress: () => controller.handleRemoveItemFromCart(target),
          },
        ],
        { header: { title: t("Cart.LineItem.Options.SheetTitle") } },
      ),
    openStore({ reze, id }: Cart) {
      reports.interaction(cart, InteractionType.CartListItemRezeClicked, reze.id, { entityId: id });
      navigateToStore({ source: PageType.CartList, params: { rezeId: reze.id } });
    },
    renderLines: (shown: Cart) =>
      shown.lines.map((cartLineItem, linePos) => {
        const target = { cart: shown, cartLineItem };
        return (
          <TrackingPixel
            key={cartLineItem.id}
            id={cartLineItem.productVariant.id}
            onImpression={() => reports.lineViewed(shown, cartLineItem, { listPos: cartIndex, linePos })}
          >
            <CartLineItem
              item={cartLineItem}
              onPress={() => controller.handleNavigateToProductPage(target)}
              onQuantityChange={(quantity, userInitiated) =>
                controller.handleQuantityChosen(target, quantity, userInitiated)
              }
              onRemoveFromCart={() => controller.handleRemoveItemFromCart(target)}
              onMoveToFavorites={() => void controller.handleMoveLineItemToFavorites(target)}
              onMoreOptionsSelected={() => send.openOptions(target)}
            />
          </TrackingPixel>
        );
      }),
  }));

  return (
    <CartListItem
      cart={cart}
      renderLines={send.renderLines}
      onCheckout={onCheckout}
      cartUpdating={hasWaitingChoice(cart.lines)}
      onRezePress={send.openStore}
      onUpsellRowViewed={reports.offerViewed}
    />
  );
}

const CartPlaceholder = () => (
  <Box paddingHorizontal="screen-margin" gap="space-16">
    <PlaceholderBox height={360} borderRadius="radius-20" />
    <PlaceholderBox height={220} borderRadius="radius-20" />
  </Box>
);
