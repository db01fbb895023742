// TODO(minis): those that show more of the kind.
export const ProductDetailsMinisCollectionEntrypoints = () => null;
