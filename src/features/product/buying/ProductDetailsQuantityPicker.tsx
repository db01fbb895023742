// TODO(product): how many to buy.
export const ProductDetailsQuantityPicker = () => null;
