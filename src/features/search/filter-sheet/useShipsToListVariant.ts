import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";

/** Who has a wallet chooses one of its addresses, others a country. */
export const useShipsToListVariant = () => (useUserPayAddresses().userHasPayAccount ? "address" : "country");
