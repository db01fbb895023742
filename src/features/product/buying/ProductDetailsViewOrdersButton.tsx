// TODO(product): leads to the orders of who has bought all they may.
export const ProductDetailsViewOrdersButton = () => null;
