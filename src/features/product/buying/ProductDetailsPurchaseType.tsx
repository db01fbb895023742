// TODO(product): once or as a subscription, and the buttons that buy.
export const ProductDetailsPurchaseType = () => null;
