// TODO(product): a mini's button.
export const ProductDetailsMinisActionButtonEntrypoint = () => null;
