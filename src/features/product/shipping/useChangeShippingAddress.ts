import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { useAddressSelectionSheet } from "@/features/pay/addresses/useAddressSelectionSheet";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Gives what lets the user choose where products are sent, or tell it for the first time. */
export function useChangeShippingAddress() {
  const { payAddresses } = useUserPayAddresses();
  const openSelection = useAddressSelectionSheet();
  const { navigate } = useTovoNavigation();
  return payAddresses?.length ? openSelection : () => navigate("AddShippingAddress");
}
