// TODO(product): the store that sells it.
export const ProductDetailsRezeSummaryCard = () => null;
