import { PaymentCardBrand } from "@app/schema";
import { type CardInfo, getCardNumberInfo } from "./cardBrands";
import { usePaymentCard } from "./paymentCard";

export interface PaymentCardInfo {
  brand: CardInfo;
  /** The store that the card is to pay; none in the wallet. */
  rezeContext?: { rezeName: string; cardSupported: boolean };
}

/** The brand of the card that is being entered for the wallet. */
export function usePayAccountPaymentCardInfo(): PaymentCardInfo {
  const [{ number }] = usePaymentCard();
  return { brand: getCardNumberInfo(number) };
}

interface Store {
  name: string;
  /** Empty while nobody knows: then the store takes every card. */
  supportedCardBrands: readonly string[];
}

/** The brand of the card that is being entered for a purchase, and whether the store takes it. */
export function useCheckoutPaymentCardInfo({ name, supportedCardBrands }: Store): PaymentCardInfo {
  const { brand } = usePayAccountPaymentCardInfo();
  const isKnown = brand.type in PaymentCardBrand;
  const cardSupported = !isKnown || !supportedCardBrands.length || supportedCardBrands.includes(brand.type);
  return { brand, rezeContext: { rezeName: name, cardSupported } };
}
