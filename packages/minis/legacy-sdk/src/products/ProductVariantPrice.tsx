import { ProductVariantPrice as PriceLine, type VariantPrice } from "@app/minis-sdk";

/** What a variant costs, and what it cost before a reduction. */
export const ProductVariantPrice = ({ variantPrice }: { variantPrice: VariantPrice }) => (
  <PriceLine variantPrice={variantPrice} reducedColor="highlights-discounted" marginEnd="none" />
);
