import type { DiscountClassEnum } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";

// Stores and products give offers of several kinds. These tests take any selection of them.

type Typed = { __typename: string };
type Kind<Offer extends Typed, Name extends string> = Offer & { __typename: Name };
type Maybe<Offer> = readonly Offer[] | null | undefined;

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
interface Discounted<Offer> {
  offers?: Maybe<Offer>;
}
interface DiscountedItem<Offer> extends Discounted<Offer> {
  /** Of a variant: the offers are its product's. */
  product?: Discounted<Offer> | null;
}

/** What the checkout takes off a product by itself. */
export const getAutomaticDiscountForProduct = <Offer extends ProductOffer>(
  { product, offers }: DiscountedItem<Offer>,
  discountClass: DiscountClassEnum = "PRODUCT",
) =>
  getAutomaticDiscounts(product ? product.offers : offers).find((it) => it.discountClass === discountClass);

const pagesWithPriceRules: readonly PageType[] = [PageType.Store, PageType.ProductListing, PageType.Product];

/** Names the discount in what is reported of a purchase. */
export const getAutomaticDiscountPriceRuleId = (item: DiscountedItem<ProductOffer>, pageType: PageType) =>
  pagesWithPriceRules.includes(pageType)
    ? (getAutomaticDiscountForProduct(item) ?? getAutomaticDiscountForProduct(item, "ORDER"))?.id
    : undefined;
