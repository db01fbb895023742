// TODO(product): the sizes, colours and other options.
export const ProductDetailsVariantPicker = () => null;
