// TODO(product): what the delivery costs and when it comes.
export const ProductDetailsShipping = () => null;
