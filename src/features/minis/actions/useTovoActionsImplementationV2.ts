import type { TovoActions } from "@app/minis-platform";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { parseAndValidateTovoActionParams } from "./globalIds";
import { useGatedActions } from "./useGatedActions";

/** What minis of the current SDK can ask the app to do. */
// TODO(minis): all other actions. Until then they answer an error.
export function useTovoActionsImplementationV2() {
  const { setIsMiniAppClosing } = useMiniAppContext(true);
  const { navigateToProductPage } = useNavigateToProductPage();
  return useGatedActions({
    closeMini: () => setIsMiniAppClosing(true),
    navigateToProduct(product: { productId: string }) {
      const { productId } = parseAndValidateTovoActionParams({ productId: product.productId });
      navigateToProductPage({
        productId: String(productId.modelId),
        rezeHasNativePagesEnabled: true,
        isProductDiscoveryEligible: true,
      });
    },
  }) as unknown as TovoActions;
}
