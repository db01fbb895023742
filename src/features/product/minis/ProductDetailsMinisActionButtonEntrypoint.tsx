// TODO(minis): a mini's button.
export const ProductDetailsMinisActionButtonEntrypoint = () => null;
