import { cardOf, endOf, offerOn } from "../../velmora.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "velmora",
  name: "Velmora",
  description: "One more, for less",
  icon: { hue: 12, object: "gift" },
  waysIn({ order }) {
    const offer = order && offerOn(order);
    const card = offer && cardOf(offer);
    if (!card) return [];
    const way = {
      __typename: "MiniProductOfferCardEntryPoint",
      ...card,
      expiresAt: new Date(endOf(order, offer)).toISOString(),
    };
    return [
      { ...way, location: "ORDER_CONFIRMATION_PAGE" },
      { ...way, location: "ORDER_MANAGEMENT_PAGE" },
    ];
  },
};
export default mini;
