import { isOrderManagementSubcategorySection } from "@/features/feed/legacy/vocabulary";
import { isRenderableHeaderSubtitle, isRezeOfferSubtitle } from "./headers";
import { isEntryPointOwner } from "./miniEntryPoints";
import { isCarouselUnderlayWithText, isRenderableSection, isTextUnderlayWithDiscount } from "./sections";

test("only the kinds of a vocabulary are drawn", () => {
  expect(isRenderableSection({ __typename: "ShelfSection" })).toBe(true);
  expect(isRenderableSection({ __typename: "SectionOfNextYear" })).toBe(false);
  expect(isRenderableSection({ __typename: "constructor" })).toBe(false);
  expect(isRenderableSection(undefined)).toBe(false);
});

test("a fixed sum of cash back is an offer, a share of the order is not", () => {
  const subtitles = ["TovoCashOffer", "FlatAmountCashbackOffer", "TovoCashCashbackIncentive"].map(
    (__typename) => ({ __typename }),
  );
  expect(subtitles.map((subtitle) => isRezeOfferSubtitle(subtitle))).toEqual([true, true, false]);
  expect(subtitles.every((subtitle) => isRenderableHeaderSubtitle(subtitle))).toBe(true);
});

test("underlays without what they show don't count", () => {
  const discount = { __typename: "TextUnderlay", entityType: "DISCOUNT" } as const;
  expect(isTextUnderlayWithDiscount({ ...discount, entityId: "7" })).toBe(true);
  expect(isTextUnderlayWithDiscount({ ...discount, entityId: "" })).toBe(false);
  expect(isTextUnderlayWithDiscount({ __typename: "TextUnderlay", entityId: "7" })).toBe(false);
  expect(isCarouselUnderlayWithText({ __typename: "CarouselUnderlay", textList: [] })).toBe(false);
});

test.each([
  ['{"variant":"subcategories"}', true],
  ['{"variant":"all"}', false],
  ["null", false],
  ["variant=subcategories", false],
  [undefined, false],
])("attributes %s of an order's categories", (attributes, isSubcategory) => {
  const gid = { domain: "OrderManagement", scope: "product_categories", attributes };
  const __typename = "ShoppingFeedProductCategoriesSection";
  expect(isOrderManagementSubcategorySection({ __typename, gid })).toBe(isSubcategory);
});

test("whatever a mini sends can be asked for its owner", () => {
  expect([null, "Reze", {}, { __typename: "Reze" }].map(isEntryPointOwner)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});
