import { hasTypename, isOneOf, typenames } from "./typename";

export const SectionHeaderType = typenames("SectionGeneralHeader");
export const isRenderableSectionHeader = isOneOf(SectionHeaderType);
export const isSectionGeneralHeader = hasTypename("SectionGeneralHeader");

export const HeaderSubtitleType = typenames(
  "Label",
  "RezeProductReviewAnalytics",
  "TovoCashCashbackIncentive",
  "TovoCashOffer",
  "FlatAmountCashbackOffer",
  "CountdownSubtitle",
);
export const isRenderableHeaderSubtitle = isOneOf(HeaderSubtitleType);
export const isLabelSubtitle = hasTypename("Label");
export const isReviewsSubtitle = hasTypename("RezeProductReviewAnalytics");
export const isCashCashbackIncentiveSubtitle = hasTypename("TovoCashCashbackIncentive");
export const isRezeOfferSubtitle = hasTypename("TovoCashOffer", "FlatAmountCashbackOffer");
export const isCountdownSubtitle = hasTypename("CountdownSubtitle");

export const HeaderActionType = typenames(
  "RezeFollowAction",
  "OverflowAction",
  "ResourceAction",
  "MuteAction",
);
export const isRenderableHeaderAction = isOneOf(HeaderActionType);
export const isResourceAction = hasTypename("ResourceAction");
export const isRezeFollowAction = hasTypename("RezeFollowAction");
export const isOverflowMenuAction = hasTypename("OverflowAction");
export const isMuteAction = hasTypename("MuteAction");

export const HeaderPrimaryActionType = typenames("ResourceAction", "NotificationBadge");
export const isRenderableHeaderPrimaryAction = isOneOf(HeaderPrimaryActionType);
export const isNotificationBadge = hasTypename("NotificationBadge");

/** The headers of whole feeds. */
export const FeedHeaderType = typenames(
  "TextFeedHeader",
  "CategoryFeedHeader",
  "ShoppingFeedHeader",
  "ShoppingEventFeedHeader",
);
export const isRenderableFeedHeader = isOneOf(FeedHeaderType);
export const isTextFeedHeader = hasTypename("TextFeedHeader");
export const isCategoryFeedHeader = hasTypename("CategoryFeedHeader");
export const isShoppingEventFeedHeader = hasTypename("ShoppingEventFeedHeader");
