// TODO(product): the bundles that the product is part of.
export const ProductDetailsIncludedInBundleSection = () => null;
