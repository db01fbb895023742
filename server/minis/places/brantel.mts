import type { PricedOffer } from "../../../minis/legacy/brantel/price.ts";
import { centsFor } from "../../currencies.mts";
import { productById } from "../../samples/catalogue.mts";
import type { User } from "../../sessions.mts";
import type { SampleMini } from "../places.mts";

type Group = PricedOffer["product_groups"][number] & {
  title: string;
  texts?: object;
  products: { corvane_id: number }[];
};
type Bundle = {
  id: string;
  title: string;
  subtitle?: string;
  badgeText?: string;
  product_ids?: number[];
  code: string;
  texts?: object;
  offer: { product_groups: Group[]; discount: PricedOffer["discount"] };
};

const numbersFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => first + index);
const entriesOf = (ids: number[]) => ids.map((corvane_id) => ({ corvane_id }));

/** Its amounts are in the shopper's currency, as the prices around them. */
export function bundlesFor(user: User | undefined): Bundle[] {
  const money = (dollars: number) =>
    centsFor(user, { amount: dollars.toFixed(2), currencyCode: "USD" }) / 100;
  // The store sells three of them no more.
  const capsule = [100591, ...numbersFrom(100501, 20), 100592, 100593, 100521, 100522];
  return [
    {
      id: "capsule",
      title: "Three pieces for every day",
      subtitle: "Your choice of 22",
      badgeText: "15% off",
      code: "CAPSULE",
      offer: {
        product_groups: [
          { id: "pieces", title: "Everyday pieces", min_qty: 3, products: entriesOf(capsule) },
        ],
        discount: { type: "percentage", amount: 15 },
      },
    },
    {
      id: "outfit",
      title: "A top and what goes with it",
      product_ids: [100504],
      code: "OUTFIT",
      texts: { en: { tiered_next_discount: "{{ items }} more, and you save {{amount}}" } },
      offer: {
        product_groups: [
          {
            id: "tops",
            title: "Tops",
            min_qty: 1,
            products: entriesOf([100524, 100528, 100535, 100536, 100540, 100547, 100548]),
          },
          {
            id: "extras",
            title: "Scarves, socks and caps",
            texts: { en: { custom_text: "Choose at least {{min_qty}}" } },
            min_qty: 1,
            products: entriesOf([100527, 100530, 100531, 100532, 100539, 100542]),
          },
        ],
        discount: {
          type: "tiered",
          tiers: [
            { min_qty: 2, discount_type: "percentage", discount_amount: 10 },
            { min_qty: 4, discount_type: "amount", discount_amount: money(40) },
          ],
        },
      },
    },
  ];
}

const mini: SampleMini = {
  handle: "brantel",
  name: "Brantel Bundle Kit",
  description: "Bundles to fill as you like",
  icon: { hue: 96, object: "basket" },
  blocks({ user, product, store }) {
    if (!product || store?.name !== "Nordlin Thread") return {};
    const offers = bundlesFor(user).map((bundle) => ({
      ...bundle,
      imageUrls: bundle.offer.product_groups
        .flatMap(({ products }) => products)
        .flatMap(({ corvane_id }) => productById(String(corvane_id))?.images[0]?.url ?? []),
      actionButtonText: "Build your bundle",
    }));
    return {
      "tovo.product.policies.render-after": {
        product: { id: `gid://corvane/Product/${product.id}` },
        reze: {
          id: `gid://corvane/Reze/${store.corvaneId}`,
          metafield: { value: JSON.stringify({ mix_and_match: { offers } }) },
        },
      },
    };
  },
};
export default mini;
