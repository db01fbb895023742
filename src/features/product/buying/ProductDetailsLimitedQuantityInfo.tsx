// TODO(product): how many each user may buy.
export const ProductDetailsLimitedQuantityInfo = () => null;
