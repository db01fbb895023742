import type { DiscountClassEnum, DiscountConstraintEnum } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";

// Stores and products give offers of several kinds. These tests take any selection of them.

type Typed = { __typename: string };
type Kind<Offer extends Typed, Name extends string> = Extract<Offer, { __typename: Name }>;
type Maybe<Offer> = readonly Offer[] | null | undefined;

/** The fields of a discount that a sheet tells of. */
export interface DiscountDetails {
  code?: string | null;
  constraints?: readonly { type: DiscountConstraintEnum | null; text: string | null }[] | null;
}

export const isAutomaticDiscount = <Offer extends Typed>(
  offer: Offer,
): offer is Kind<Offer, "AutomaticDiscount"> => offer.__typename === "AutomaticDiscount";
export const isDiscountOffer = <Offer extends Typed>(offer: Offer): offer is Kind<Offer, "DiscountOffer"> =>
  offer.__typename === "DiscountOffer";
export const isCorvaneDiscount = <Offer extends Typed>(
  offer: Offer,
): offer is Kind<Offer, "CorvaneDiscount"> => offer.__typename === "CorvaneDiscount";

/** What a purchase earns. */
export const getPostPurchaseOffer = <Offer extends Typed>(offers: Maybe<Offer>) =>
  offers?.find(isDiscountOffer);
export const getRezeAutomaticDiscount = <Offer extends Typed>(offers: Maybe<Offer>) =>
  offers?.find(isAutomaticDiscount);
export const getAutomaticDiscounts = <Offer extends Typed>(offers: Maybe<Offer>) =>
  offers?.filter(isAutomaticDiscount) ?? [];

interface ProductOffer extends Typed {
  id?: string;
  discountClass?: DiscountClassEnum | null;
}
interface Discounted {
  offers?: Maybe<ProductOffer>;
}
interface DiscountedItem extends Discounted {
  /** Of a variant: the offers are its product's. */
  product?: Discounted | null;
}

/** What the checkout takes off a product by itself. */
export const getAutomaticDiscountForProduct = (
  { product, offers }: DiscountedItem,
  discountClass: DiscountClassEnum = "PRODUCT",
) =>
  (product ? product.offers : offers)?.find(
    (offer) => offer.__typename === "AutomaticDiscount" && offer.discountClass === discountClass,
  );

const pagesWithPriceRules: readonly PageType[] = [PageType.Store, PageType.ProductListing, PageType.Product];

/** Names the discount in what is reported of a purchase. */
export const getAutomaticDiscountPriceRuleId = (item: DiscountedItem, pageType: PageType) =>
  pagesWithPriceRules.includes(pageType)
    ? (getAutomaticDiscountForProduct(item) ?? getAutomaticDiscountForProduct(item, "ORDER"))?.id
    : undefined;
