import { ScrollView } from "react-native";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { addQueryString } from "@/core/url";
import type { Cart } from "@/features/cart/data/cart";
import { randomUUID } from "@/platform/random";
import { Box } from "@/shared/components/box/Box";
import { Grid } from "@/shared/components/grid/Grid";
import { Divider } from "@/shared/components/layout/Divider";
import type { DismissModal } from "@/shared/components/modal/types";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useOpenCart } from "@/shop/cart/carts";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { CartRecommendedProductCard, type ShownRecommendation } from "./CartRecommendedProductCard";
import { cartSheetHeader } from "./cartSheetHeader";
import { OfferProgressBar } from "./OfferProgressBar";
import { UpsellSheetFooter } from "./UpsellSheetFooter";
import type { UpsellReporter } from "./useUpsellReporter";

/** What more would earn, else what the sheet is about. */
export function UpsellSheetTitle({ cart }: { cart: Cart }) {
  const [offer] = cart.offers ?? [];
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Text
      variant={cartSheetHeader.titleTextVariant}
      // In very large text two lines would leave out what there is to gain.
      numberOfLines={isAccessibleFontScale ? undefined : cartSheetHeader.titleNumLines}
      accessibilityRole="header"
    >
      {offer?.discountSummary ?? t("Products.AddToCartUpsellSheet.DiscoverMore")}
    </Text>
  );
}

interface Props {
  cart: Cart;
  reporter: UpsellReporter;
  /** Where the sheet was opened. */
  pageType: PageType;
  dismissSheet: DismissModal;
}

/**
 * What goes well with a cart, and the way to pay it. It moves on by itself, from the screen that the user sees: the
 * one that opened it may have closed.
 */
export function AddToCartUpsellSheet({ cart, reporter, pageType, dismissSheet }: Props) {
  const openCart = useOpenCart();
  const { navigateToProductPage } = useNavigateToProductPage();

  const { send } = useActions(() => {
    // Another press while the sheet closes would make a second checkout. Left open, it would cover what comes.
    const leave = (open: () => void) => {
      if (dismissSheet()) open();
    };
    return {
      checkOut: () =>
        leave(() => {
          openCart({ cart, idempotencyKey: randomUUID() });
          reporter.upsellNavigateToCheckoutPressed(cart);
        }),
      showCarts: () =>
        leave(() => {
          openCart();
          reporter.upsellCartInfoRowPressed(cart);
        }),
      showProduct: (event: ShownRecommendation) =>
        leave(() => {
          const { id, title, url, reze, defaultVariantId, isProductDiscoveryEligible } = event.eventData.item;
          navigateToProductPage({
            webUrl: url ? addQueryString({ baseUrl: url, key: "context", value: pageType }) : undefined,
            brokerId: reze?.id,
            productId: id,
            variantId: defaultVariantId ?? undefined,
            productTitle: title ?? undefined,
            referralPageType: pageType,
            referralSectionName: "add_to_cart_upsell",
            rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
            isProductDiscoveryEligible,
          });
          reporter.upsellRecommendationPressed(event);
        }),
    };
  });

  const [offer] = cart.offers ?? [];
  const recommendations = cart.recommendations ?? [];
  return (
    <Box flexShrink={1}>
      {offer && !offer.hideProgressBar && (
        <Box paddingHorizontal="screen-margin" paddingBottom="space-16">
          <OfferProgressBar offer={offer} />
        </Box>
      )}
      {recommendations.length > 0 && (
        <>
          <Divider variant="list_divider" />
          <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
            <Box paddingHorizontal="screen-margin" paddingVertical="space-16">
              <Grid
                data={recommendations}
                spaceBetweenItems="space-12"
                verticalSpaceBetweenItems="space-20"
                renderItem={({ item, xPos, yPos }) => (
                  <CartRecommendedProductCard
                    recommendedProduct={item}
                    xPos={xPos}
                    yPos={yPos}
                    onProductViewed={reporter.upsellRecommendationViewed}
                    onProductPressed={send.showProduct}
                  />
                )}
              />
            </Box>
          </ScrollView>
        </>
      )}
      <Divider variant="list_divider" />
      <UpsellSheetFooter cart={cart} onCtaPress={send.checkOut} onCartInfoRowPressed={send.showCarts} />
    </Box>
  );
}
