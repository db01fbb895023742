import type { ExtensionTarget } from "@app/minis-legacy-sdk/targets";
import { useConst } from "@/core/state/hooks";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { ExtensionTargetBox } from "@/shop/minis/extensions/ExtensionTargetBox";
import { useProductDetailsMinis } from "./ProductDetailsMinisProvider";

interface Props {
  extensionTarget: ExtensionTarget;
}

/** One of the page's places for blocks of minis. These can hold back the purchase, and add to it. */
export function ProductDetailsExtensionTargetBox({ extensionTarget }: Props) {
  const { product, route, buyButtonsEnabled, actions } = useProductDetails();
  const { minisExtensions } = useProductDetailsMinis();
  const hostPageActions = useConst(() => ({
    onSetBuyButtonsEnabled(isEnabled: boolean) {
      buyButtonsEnabled.value = isEnabled;
    },
    onUpdateLineItemAttributes: actions.setMiniLineItemAttributes,
  }));
  const { productId, brokerId } = route.value.params ?? {};
  const rezeId = brokerId || product.value?.reze?.id;
  if (!rezeId) return null;
  return (
    <Box paddingHorizontal="screen-margin">
      <ExtensionTargetBox
        extensionTarget={extensionTarget}
        extensionInstances={minisExtensions.value}
        productId={productId}
        rezeId={rezeId}
        hostPageActions={hostPageActions}
      />
    </Box>
  );
}
