// TODO(product): what buyers say.
export const ProductDetailsReviews = () => null;
