// TODO(minis): those that go with the product.
export const ProductDetailsMinisCardEntrypoints = () => null;
