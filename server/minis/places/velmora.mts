import type { SampleMini } from "../places.mts";

/** How long an offer holds after its order, in seconds. */
const OFFERS: Record<string, number> = { Petalwork: 600, "Oat & Ember": 20 };

const mini: SampleMini = {
  handle: "velmora",
  name: "Velmora",
  description: "One more, for less",
  icon: { hue: 12, object: "gift" },
  waysIn({ order, store }) {
    const seconds = store && OFFERS[store.name];
    const product = store?.products[4];
    const [variant] = product?.variants ?? [];
    // Only for what was bought in the app itself.
    if (!order?.checkoutId || !seconds || !product || !variant) return [];
    const { amount, currencyCode } = variant.price;
    const offer = {
      __typename: "MiniProductOfferCardEntryPoint",
      title: "Add it to your order",
      image: product.images[0],
      product,
      variantId: variant.id,
      price: { amount: (Number(amount) * 0.8).toFixed(2), currencyCode },
      originalPrice: variant.price,
      expiresAt: new Date(Date.parse(order.createdAt) + seconds * 1000).toISOString(),
    };
    return [
      { ...offer, location: "ORDER_CONFIRMATION_PAGE" },
      { ...offer, location: "ORDER_MANAGEMENT_PAGE" },
    ];
  },
};
export default mini;
