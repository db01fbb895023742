// TODO(product): the minis that go with the product.
export const ProductDetailsMinisCardEntrypoints = () => null;
