// Velmora offers one more product to whoever has just bought at some stores. Once it is paid the offer is gone.
import { type Checkout, checkouts, createCheckout } from "./checkouts.mts";
import type { Order } from "./orders.mts";
import { unitPrice } from "./prices.mts";
import { productById, type SampleVariant, storeById } from "./samples/catalogue.mts";
import { type User, users } from "./sessions.mts";
import { runState } from "./state.mts";

type Offer = {
  /** By which Velmora knows it. */
  id: number;
  productId: string;
  /** How long it holds after its order. */
  seconds: number;
  /** Off the price. Without it, the product is offered as the reduced one that it is. */
  percentage?: number;
  /** Texts and looks. */
  settings: { offer?: object; timer?: object; buttons?: object };
};

const text = (value: string, look: Record<string, string> = {}) => ({
  type: "text",
  text: value,
  marks: Object.entries(look).map(([type, mark]) => ({ type, attrs: { value: mark } })),
});
const paragraph = (...content: object[]) => ({ type: "paragraph", content });
const bold = { font_weight: "700" };
const small = { font_size: "16px", font_color: "#393838" };

/** By store: one with rich texts, one with plain ones, and one that says next to nothing. */
const offers: Record<string, Offer> = {
  Petalwork: {
    id: 501,
    productId: "101605",
    seconds: 600,
    percentage: 20,
    settings: {
      timer: {
        show_timer: true,
        text: {
          inline_content: {
            content: [
              paragraph(
                text("Wait! {{discount}} off ", { ...bold, font_size: "18px", font_color: "#B3261E" }),
                text("if you add it now", { font_size: "18px", font_color: "#393838" }),
              ),
            ],
          },
        },
        countdown: { size: "xmiddle", color: "#B3261E", emphasized: true },
      },
      offer: {
        product_title_settings: {
          inline_content: {
            content: [paragraph(text("{{ product_title }}", { ...bold, font_size: "22px" }))],
          },
        },
        description: {
          enabled: true,
          inline_content: {
            content: [
              paragraph(
                text("Made for the face that has everything. ", { ...small, ...bold }),
                text(
                  "It takes off the day and leaves the skin alone: no scent, no foam, no tight feeling.",
                  small,
                ),
              ),
              {
                type: "bulletList",
                content: [
                  "Oat milk and aloe",
                  "For the morning and the evening",
                  "Ships with your order",
                ].map((line) => ({ type: "listItem", content: [paragraph(text(line, small))] })),
              },
              paragraph(
                text("{{quantity}} for {{product_price_now}} instead of {{product_price_was}} each.", small),
              ),
            ],
          },
        },
        price_color: { now: "#B3261E", was: "#6B6B6B" },
        prices: { now: { color: "#B3261E", emphasized: true } },
      },
      buttons: {
        buy: { inline_content: { content: [paragraph(text("Yes, "), text("add it to my order"))] } },
      },
    },
  },
  "Oat & Ember": {
    id: 502,
    productId: "101702",
    seconds: 20,
    settings: {
      offer: {
        product_title_settings: { size: "middle", color: "#393838", emphasized: true },
        description: {
          enabled: true,
          mini: {
            truncated: { 0: "Five ingredients, and you can say all of them." },
            full: {
              0: "Five ingredients, and you can say all of them: water, oats, honey, salt and lemon.",
              1: "Keep it in the fridge, and use it up within three months.",
            },
            read_more: true,
          },
        },
        price_color: { now: "#262626", was: "#6B6B6B" },
      },
    },
  },
  "Honeyfold Pantry": { id: 503, productId: "103502", seconds: 5, percentage: 50, settings: { offer: {} } },
};

/** What was accepted: the order that it goes with, by checkout. */
const accepted = runState("velmoraCheckouts", () => new Map<string, string>());

/** Only for what was bought in the app itself, and not for what was itself an offer. */
export function offerOn({ id, storeId, checkoutId }: Order): Offer | undefined {
  if (!checkoutId || accepted().has(checkoutId)) return undefined;
  const isTaken = [...accepted()].some(([taken, orderId]) => orderId === id && checkouts().get(taken)?.order);
  return isTaken ? undefined : offers[storeById(storeId)?.name ?? ""];
}

export const endOf = ({ createdAt }: Order, { seconds }: Offer) => Date.parse(createdAt) + seconds * 1000;

const reduced = (amount: number, { percentage = 0 }: Offer) =>
  Math.round((amount * (100 - percentage)) / 100);

/** What the card on the order's pages shows. */
export function cardOf(offer: Offer) {
  const product = productById(offer.productId);
  const variant = product?.variants.find(({ availableForSale }) => availableForSale);
  if (!variant) return undefined;
  const { amount, currencyCode } = variant.price;
  return {
    title: "Add it to your order",
    image: product?.images[0],
    product,
    variantId: variant.id,
    price: { amount: (reduced(Number(amount) * 100, offer) / 100).toFixed(2), currencyCode },
    originalPrice: offer.percentage ? variant.price : variant.compareAtPrice,
  };
}

/** The order that has this number on the commerce platform, with whose it is. Sample orders don't tell that. */
function purchaseOf(corvaneOrderId: string): { user: User; order: Order } | undefined {
  const isIt = ({ order }: Checkout) => order?.corvaneOrderId === corvaneOrderId;
  const { userId = "", order } = [...checkouts().values()].find(isIt) ?? {};
  const user = users().get(userId);
  return user && order && { user, order };
}

const nothing = { errors: "There is no offer for this order." };

export function settingsFor(corvaneOrderId: string) {
  const { order } = purchaseOf(corvaneOrderId) ?? {};
  const offer = order && offerOn(order);
  if (!offer) return nothing;
  const { settings, percentage, id } = offer;
  return {
    representation: {
      ...settings,
      offer_id: id,
      checkout_offer_id: id * 10,
      requires_shipping: true,
      reference_id: `velmora-${order.id}`,
      timer_remaining: Math.max(0, Math.round((endOf(order, offer) - Date.now()) / 1000)),
      offer: {
        discount: percentage ? { type: "percent", value: percentage } : { type: "compare_at_price" },
        variants: productById(offer.productId)?.variants.map(({ id }) => Number(id)),
        ...settings.offer,
      },
    },
  };
}

export type Acceptance = { corvane_order_id: string; corvane_variant_id: string; quantity: number };

/** A checkout with the product at its reduced price. An offer that has run out is still good. */
export function accept({ corvane_order_id, corvane_variant_id, quantity }: Acceptance, origin: string) {
  const purchase = purchaseOf(corvane_order_id);
  const offer = purchase && offerOn(purchase.order);
  const isOffered = ({ id }: SampleVariant) => id === corvane_variant_id;
  if (!offer || !productById(offer.productId)?.variants.some(isOffered) || !(quantity > 0)) return nothing;
  const { user, order } = purchase;
  const cents = reduced(unitPrice(user, { variantId: corvane_variant_id }), offer);
  const lines = [{ variantId: corvane_variant_id, quantity, cents }];
  const { checkout, userErrors } = createCheckout(user, { storeId: order.storeId, lines }, origin);
  if (!checkout) return { errors: userErrors };
  accepted().set(checkout.id, order.id);
  return { redirect_url: checkout.url };
}
