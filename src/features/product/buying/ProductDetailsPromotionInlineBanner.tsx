// TODO(rewards): the promotion that the product takes part in.
export const ProductDetailsPromotionInlineBanner = () => null;
