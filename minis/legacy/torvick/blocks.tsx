// TODO(torvick)
export const ProductBlock = () => null;
