import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { Box } from "@/shared/components/box/Box";
import { ShippingLocationSelector } from "./ShippingLocationSelector";

/** Where the product would go. */
// TODO(product): what the delivery costs and when it comes.
export function ProductDetailsShipping() {
  const { userHasPayAccount, payAddresses } = useUserPayAddresses();
  if (!userHasPayAccount || !payAddresses) return null;
  return (
    <Box paddingHorizontal="screen-margin" paddingVertical="space-8" alignItems="flex-start">
      <ShippingLocationSelector />
    </Box>
  );
}
