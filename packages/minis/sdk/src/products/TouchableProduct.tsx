import type { MiniAttribution } from "@app/minis-platform";
import type { ReactNode } from "react";
import { useTovoActions } from "../host/TovoActionsProvider";
import { Touchable } from "../views/Touchable";

export interface TouchableProductProps {
  product: { id: string };
  selectedProductVariant?: { id: string } | null;
  /** The only ones to choose from. */
  includedProductVariantGIDs?: string[];
  /** The older name for them. */
  includedProductVariantIds?: string[];
  discountCode?: string;
  attribution?: MiniAttribution;
  onPress?: () => void;
  /** Default: the texts in it. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Opens a product's page in the app. */
export function TouchableProduct({
  product: { id: productId },
  selectedProductVariant,
  includedProductVariantIds,
  includedProductVariantGIDs = includedProductVariantIds,
  discountCode,
  attribution,
  onPress,
  ...touchable
}: TouchableProductProps) {
  const { productRecommendationClick, navigateToProduct } = useTovoActions();
  const productVariantId = selectedProductVariant?.id;
  const open = () => {
    void productRecommendationClick({ productId });
    void navigateToProduct({
      productId,
      productVariantId,
      includedProductVariantGIDs,
      discountCode,
      attribution,
    });
    onPress?.();
  };
  return (
    <Touchable
      {...touchable}
      testID={`TOUCHABLE_PRODUCT_${productVariantId ?? productId}`}
      activeOpacity={0.65}
      onPress={open}
    />
  );
}
