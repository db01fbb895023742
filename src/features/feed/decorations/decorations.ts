import { CardDecoration } from "@app/schema";

/** What lies over what around the cards of a section. */
export const DEPTH = { BEHIND: 1, MIDDLE: 2, FRONT: 3 } as const;

export interface Decoration {
  /** A picture that comes with the app. */
  source: number;
  /** In points, for a width of `REFERENCE_WIDTH`. */
  height: number;
  /** How far its lower edge stands above that of its place. */
  bottom?: number;
  /** A level of `DEPTH`; default `MIDDLE`. */
  zIndex?: number;
}

export const REFERENCE_WIDTH = 353;

export type Decorations = { readonly [Type in CardDecoration]?: Decoration };

export const supportedDecorationTypes: readonly string[] = Object.values(CardDecoration);

const snow: Decoration = { source: require("./images/general-top-snow.svg"), height: 213 };

export const topDecorations: Decorations = {
  REGULAR_RECOMMENDED_BRANDED_1: snow,
  REGULAR_RECOMMENDED_BRANDED_2: snow,
  REGULAR_RECOMMENDED_UNBRANDED_2: snow,
  REGULAR_SAVED_BRANDED_1: snow,
  REGULAR_SAVED_BRANDED_2: snow,
  REGULAR_SAVED_UNBRANDED_1: snow,
  REGULAR_CART_BRANDED_1: snow,
  REGULAR_CART_UNBRANDED_1: snow,
  OFFER_RECOMMENDED_BRANDED_1: snow,
  OFFER_RECOMMENDED_BRANDED_2: snow,
  OFFER_RECOMMENDED_UNBRANDED_1: snow,
  OFFER_SAVED_BRANDED_2: snow,
  OFFER_CART_BRANDED_1: snow,
  OFFER_CART_UNBRANDED_1: snow,
  SHOPPING_EVENT: {
    source: require("./images/shopping-event-top.svg"),
    height: 800,
    zIndex: DEPTH.BEHIND,
  },
};

const offerInCart: Decoration = {
  source: require("./images/offer-mid-cart-branded-1.svg"),
  height: 229,
  bottom: -10,
  zIndex: DEPTH.BEHIND,
};

export const middleDecorations: Decorations = {
  REGULAR_RECOMMENDED_UNBRANDED_1: {
    source: require("./images/regular-mid-recommended-unbranded-1.svg"),
    height: 56,
    bottom: 0,
  },
  OFFER_CART_BRANDED_1: offerInCart,
  OFFER_CART_UNBRANDED_1: offerInCart,
};

/** At the foot of the card. Whatever else stands there lies over it. */
const bottom = (source: number): Decoration => ({ source, height: 80, zIndex: DEPTH.BEHIND });

export const bottomDecorations: Decorations = {
  REGULAR_RECOMMENDED_BRANDED_1: bottom(require("./images/regular-bottom-recommended-branded-1.svg")),
  REGULAR_RECOMMENDED_BRANDED_2: bottom(require("./images/regular-bottom-recommended-branded-2.svg")),
  REGULAR_RECOMMENDED_UNBRANDED_1: bottom(require("./images/regular-bottom-recommended-unbranded-1.svg")),
  REGULAR_RECOMMENDED_UNBRANDED_2: bottom(require("./images/regular-bottom-recommended-unbranded-2.svg")),
  REGULAR_SAVED_BRANDED_1: bottom(require("./images/regular-bottom-saved-branded-1.svg")),
  REGULAR_SAVED_BRANDED_2: bottom(require("./images/regular-bottom-saved-branded-2.svg")),
  REGULAR_SAVED_UNBRANDED_1: bottom(require("./images/regular-bottom-saved-unbranded-1.svg")),
  OFFER_RECOMMENDED_BRANDED_1: bottom(require("./images/offer-bottom-recommended-branded-1.svg")),
  OFFER_RECOMMENDED_BRANDED_2: bottom(require("./images/offer-bottom-recommended-branded-2.svg")),
  OFFER_RECOMMENDED_UNBRANDED_1: bottom(require("./images/offer-bottom-recommended-unbranded-1.svg")),
  OFFER_RECOMMENDED_UNBRANDED_2: bottom(require("./images/offer-bottom-recommended-unbranded-2.svg")),
  OFFER_SAVED_BRANDED_1: bottom(require("./images/offer-bottom-saved-branded-1.svg")),
  OFFER_SAVED_UNBRANDED_1: bottom(require("./images/offer-bottom-saved-unbranded-1.svg")),
  EXCLUSIVE_OFFERS: bottom(require("./images/bottom-exclusive-offers.svg")),
  SHOPPING_EVENT: bottom(require("./images/shopping-event-bottom.svg")),
};

/** Whether snow lies on the card's top. */
export const isSnowy = (type: CardDecoration | undefined) => !!type && topDecorations[type] === snow;
