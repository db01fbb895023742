import type { CartOffer } from "@/features/cart/data/cart";
import { Box } from "@/shared/components/box/Box";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { Text } from "@/shared/components/text/Text";

interface Props {
  offer: CartOffer;
  hasProductRecommendations: boolean;
}

/** How far the cart is from its offer. */
// TODO(cart): the offer's sheet, and the products that would reach it.
export const CartUpsellRow = ({ offer }: Props) => (
  <Box
    marginHorizontal="card-padding"
    padding="space-12"
    gap="space-8"
    borderRadius="radius-12"
    backgroundColor="bg-fill-secondary"
  >
    <Text variant="bodySmall">{offer.discountSummary ?? offer.title}</Text>
    {!offer.hideProgressBar && (
      <ProgressBar progress={(offer.percentThresholdMet ?? 0) / 100} withAnimation />
    )}
  </Box>
);
