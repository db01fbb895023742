import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { whenIdle } from "@/core/lib/whenIdle";
import { useToast } from "@/shared/components/toast/useToast";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import type { FormattedNotification } from "./formattedNotification";
import { useUpdateDiscoveryProduct } from "./useUpdateDiscoveryProduct";

/** There is good news of a variant that the user wants. */
function useProductOfferNotification(kind: "BackInStock" | "PriceDrop") {
  const { navigateToProductPage } = useNavigateToProductPage();
  const { updateVariant } = useUpdateDiscoveryProduct();
  const { showCta } = useToast();
  return ({ data, foreground, title, body }: FormattedNotification) => {
    const { product_id: productId, variant_id: variantId } = data;
    if (!productId) return;
    const open = () =>
      navigateToProductPage({
        webUrl: data.product_online_store_url,
        productId,
        variantId,
        referralPageType: PageType.PushNotification,
        rezeHasNativePagesEnabled: data.reze_has_native_product_pages_enabled === "true",
        isProductDiscoveryEligible: true,
      });
    if (variantId) updateVariant(variantId);
    if (foreground) showCta({ text: title, subtext: body, ctaText: t(`Toasts.${kind}.CTA`), onCta: open });
    else whenIdle(open);
  };
}

export const useBackInStockNotification = () => useProductOfferNotification("BackInStock");
export const usePriceDropNotification = () => useProductOfferNotification("PriceDrop");
