import type { StoreOfferFragment } from "@/features/store/page/store.generated";
import { BaseCard } from "./BaseCard";
import { useDiscountOfferSheet } from "./useDiscountOfferSheet";

interface Props {
  offer: Pick<Extract<StoreOfferFragment, { __typename: "DiscountOffer" }>, "discount">;
}

/** What a purchase earns; a press tells more. */
export function DiscountOfferCard({ offer: { discount } }: Props) {
  const { show } = useDiscountOfferSheet();
  return (
    <BaseCard title={discount?.description ?? ""} onPress={discount ? () => show(discount) : undefined} />
  );
}
