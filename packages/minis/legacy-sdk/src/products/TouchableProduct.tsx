import {
  findProductVariant,
  TouchableProduct as Touchable,
  type TouchableProductProps as TouchableProps,
} from "@app/minis-sdk";
import type { ShownProduct } from "./records";

export interface TouchableProductProps extends Omit<TouchableProps, "product" | "selectedProductVariant"> {
  product: Pick<ShownProduct, "id" | "defaultVariant" | "variants">;
  /** The variant to open. Default: the one that the product is shown with. */
  productVariantId?: string;
}

/** Opens a product's page in the app. */
export const TouchableProduct = ({ product, productVariantId, ...props }: TouchableProductProps) => (
  <Touchable
    {...props}
    product={product}
    selectedProductVariant={findProductVariant(product, productVariantId)}
  />
);
