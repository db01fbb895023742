import { RecommendationContext } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { getFeedContext } from "./feedContext";

const { SINGLE_BROKER, MULTI_BROKER } = RecommendationContext;

test.each([
  [PageType.Store, MULTI_BROKER, "MULTI_BROKER"],
  [PageType.TovoHome, SINGLE_BROKER, "MULTI_BROKER"],
  [PageType.AccountSettings, undefined, "SINGLE_BROKER"],
  [undefined, null, "MULTI_BROKER"],
])("a product opened from %s, in a section of %s, recommends from %s", (page, section, expected) => {
  expect(getFeedContext({ referralPageType: page, referralSectionRecommendationContext: section })).toBe(
    expected,
  );
});
