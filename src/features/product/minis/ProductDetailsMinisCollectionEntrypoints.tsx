// TODO(product): the minis that show more of the kind.
export const ProductDetailsMinisCollectionEntrypoints = () => null;
