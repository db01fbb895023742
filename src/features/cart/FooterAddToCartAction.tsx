import { ProductAddToCartButton } from "@/features/feed/product-card/ProductAddToCartButton";
import type { FooterAction, SectionSubject } from "@/features/feed/serverTypes";
import { useCartUpsell } from "./useCartUpsell";

interface Props {
  action: FooterAction<"AddToCartAction" | "AddToCartWithUpsellAction">;
  subjectProduct: Pick<SectionSubject<"ProductVariantSubject">, "productVariant">;
}

/** Puts the product that the section is about into the cart. */
export function FooterAddToCartAction({ action, subjectProduct: { productVariant } }: Props) {
  const { actions } = useCartUpsell();
  const store = productVariant?.product?.reze;
  if (!store) return null;
  const { id, product, variantImage } = productVariant;
  const offersMore = action.__typename === "AddToCartWithUpsellAction";
  return (
    <ProductAddToCartButton
      iconVariant="floating"
      accessibilityLabel={action.label ?? undefined}
      brokerId={store.id}
      variantId={id}
      variantImageUrl={variantImage?.image?.url ?? product?.images?.[0]?.url}
      quantity={1}
      showUpsellOnSuccess={offersMore}
      handleShowUpsellProductsPressed={offersMore ? actions.handleShowUpsellProductsPressed : undefined}
    />
  );
}
