// TODO(product): what is bought together with it.
export const ProductDetailsBundleTogetherSection = () => null;
