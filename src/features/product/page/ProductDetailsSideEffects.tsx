// TODO(product): the reports of the page, and what a closed shop page means for it.
export const ProductDetailsSideEffects = () => null;
