// TODO(product): the discounts that the product has, and the notice of a code that came with the link.
export const ProductDetailsDiscounts = () => null;
