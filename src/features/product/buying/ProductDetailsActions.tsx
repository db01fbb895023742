import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useGoToCheckoutSnackBar } from "@/features/cart/sheet/useGoToCheckoutSnackBar";
import { useProductDetails } from "@/features/product/context";
import { availabilityOf } from "@/features/product/options/pickerOptions";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import type { ButtonProps } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useToast } from "@/shared/components/toast/useToast";
import { useOpenCart } from "@/shop/cart/carts";
import { LocalizableError } from "@/shop/cart/LocalizableError";
import { FavoritesButton } from "@/shop/lists/FavoritesButton";
import { BuyButton } from "./BuyButton";
import { getBuyButtonState, labelForVariant } from "./buyButtonState";
import { usePDPCheckoutProvider } from "./ProductDetailsCheckoutProvider";
import { SoldOutButtonDescriptor } from "./SoldOutButtonDescriptor";
import { useBuyButtonHandlers } from "./useBuyButtonHandlers";

interface Props extends Omit<BoxProps, "children"> {
  /** The buttons stand side by side, where the text leaves room for it. */
  showHorizontalButtons?: boolean;
  /** The chosen subscription. */
  sellingPlanId?: string;
}

/** Buys what is chosen on the page, puts it into the cart, or keeps it for later. */
export function ProductDetailsActions({ showHorizontalButtons = false, sellingPlanId, ...box }: Props) {
  const {
    selectedVariant,
    product,
    quantityLimits,
    buyButtonsEnabled,
    isFavorite,
    isChoiceUnavailable,
    loadingIndividualVariant,
  } = useProductDetails();
  const { handleAddToCart, handleBuyNow, addToCartLoading, buyNowLoading, isSoldOnWeb } =
    useBuyButtonHandlers({
      sellingPlanId,
    });
  const { isAccessibleFontScale } = useTextScaleSettings();
  const isRow = showHorizontalButtons && !isAccessibleFontScale;
  const paddingHorizontal = isRow ? "space-8" : undefined;
  const addToCart = useAddToCartWithOffer(handleAddToCart);
  const variant = selectedVariant.value;
  const { id: productId, title, reze } = product.value ?? {};
  const isSpent = quantityLimits.value.remaining === 0;
  // What is bought is what stands on the page, so nothing is while another variant is on its way.
  const isKnown = variant && !loadingIndividualVariant.value;
  const state = getBuyButtonState(
    isKnown ? availabilityOf(isChoiceUnavailable.value ? undefined : variant) : undefined,
  );
  const disabled = !buyButtonsEnabled.value || isSpent;
  const buyNow = {
    variant: isSoldOnWeb ? "web" : "pay",
    state,
    loading: buyNowLoading,
    disabled,
    onPress: handleBuyNow,
  } as const;

  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" gap="space-12" {...box}>
      <HStack gap="space-8" alignItems="center">
        <Box flex={1}>
          <BuyButton
            variant="pay-subdued"
            state={state}
            label={labelForVariant(state, t("Products.BuyButton.Label.AddToCart"))}
            loading={addToCartLoading}
            disabled={disabled}
            onPress={addToCart}
            paddingHorizontal={paddingHorizontal}
            testID="ADD_TO_CART_BUTTON"
          />
        </Box>
        {isRow && state !== "sold_out" && (
          <Box flex={1}>
            <BuyNow {...buyNow} paddingHorizontal={paddingHorizontal} />
          </Box>
        )}
        {variant && productId && reze && (
          <FavoritesButton
            brokerId={reze.id}
            productId={productId}
            productTitle={title ?? ""}
            variantId={variant.id}
            variantImageUrl={variant.variantImage?.image?.url}
            isFavorite={isFavorite.value}
            size="large"
          />
        )}
      </HStack>
      {!isRow && (state === "available" || state === "initial") && <BuyNow {...buyNow} />}
      {state === "sold_out" && <SoldOutButtonDescriptor isFavorite={isFavorite.value} />}
    </Box>
  );
}

interface BuyNowProps extends Pick<ButtonProps, "paddingHorizontal"> {
  variant: "pay" | "web";
  state: ReturnType<typeof getBuyButtonState>;
  loading: boolean;
  disabled: boolean;
  onPress: () => Promise<void>;
}

const BuyNow = ({ onPress, ...button }: BuyNowProps) => (
  <BuyButton
    {...button}
    label={t("Products.BuyButton.Label.BuyNow")}
    onPress={() => void onPress()}
    testID="BUY_NOW_BUTTON"
  />
);

/**
 * After the product has gone into the cart, the store's other products are offered, or a bar leads on to the payment. A
 * failure is told in words.
 */
function useAddToCartWithOffer(handleAddToCart: ReturnType<typeof useBuyButtonHandlers>["handleAddToCart"]) {
  const { selectedVariant } = useProductDetails();
  const reporter = useProductDetailsReportingProvider();
  const showSnackBar = useGoToCheckoutSnackBar(reporter);
  const { handleShowUpsell, handleContinueToCheckout } = usePDPCheckoutProvider();
  const openCart = useOpenCart();
  const toast = useToast();
  const { send } = useActions(() => ({
    async addToCart() {
      const variant = selectedVariant.peek();
      try {
        const cart = await handleAddToCart();
        if (!cart || !variant) return;
        if (cart.recommendations?.length) return handleShowUpsell(cart);
        showSnackBar({
          cart,
          currentVariant: variant,
          onCartInfoPressed: () => {
            reporter.goToCheckoutSnackBarCartInfoPressed(cart.id);
            openCart();
          },
          onNavigateToCheckoutPressed: () => {
            reporter.goToCheckoutSnackBarPressed(cart.id);
            handleContinueToCheckout(cart);
          },
        });
      } catch (error) {
        produceEventBusEvent("buy_buttons_add_to_cart_failed");
        if (error instanceof LocalizableError) toast.showError(error.toast);
        else toast.showErrorWithNetworkCheck();
      }
    },
  }));
  return () => void send.addToCart();
}
