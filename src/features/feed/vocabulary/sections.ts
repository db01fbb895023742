import { UnderlayEntityType } from "@app/schema";
import type { SectionUnderlay } from "@/features/feed/serverTypes";
import { hasTypename, isOneOf, typenames } from "./typename";

export const FeedSectionType = typenames("ListSection", "ShelfSection", "SingleSection", "RezeVideoSection");
export const isRenderableSection = isOneOf(FeedSectionType);
/** Before and after `toFeedSections`. */
export const isListSection = hasTypename("ListSection");
export const isShelfSection = hasTypename("ShelfSection");
export const isSingleSection = hasTypename("SingleSection");
/** One row of an expandable grid. */
export const isVirtualRowSection = (section: { virtual?: boolean }) => section.virtual === true;

export const SectionActionType = typenames(
  "ResourceAction",
  "MiniVideoCollectionV2EntryPoint",
  "RezeVideoCollection",
);
export const isRenderableSectionAction = isOneOf(SectionActionType);

export const SectionSubjectType = typenames(
  "RezeSubject",
  "CartSubject",
  "ProductVariantSubject",
  "ProductListSubject",
);
export const isSupportedSubject = isOneOf(SectionSubjectType);
export const isRezeSubject = hasTypename("RezeSubject");
export const isCartSubject = hasTypename("CartSubject");
export const isProductVariantSubject = hasTypename("ProductVariantSubject");
export const isProductListSubject = hasTypename("ProductListSubject");

export const SectionUnderlayType = typenames(
  "TovoCashIncentiveUnderlay",
  "CountdownUnderlay",
  "TextUnderlay",
  "CarouselUnderlay",
);
type Underlay = SectionUnderlay | null | undefined;
export const isRenderableSectionUnderlay = isOneOf(SectionUnderlayType);
export const isTovoCashIncentiveUnderlay = hasTypename("TovoCashIncentiveUnderlay");
export const isCountdownUnderlay = hasTypename("CountdownUnderlay");
export const isTextUnderlay = hasTypename("TextUnderlay");
export const isCarouselUnderlay = hasTypename("CarouselUnderlay");
export const isTextUnderlayWithDiscount = (
  underlay: Underlay,
): underlay is SectionUnderlay<"TextUnderlay"> & { entityId: string } =>
  isTextUnderlay(underlay) && underlay.entityType === UnderlayEntityType.DISCOUNT && !!underlay.entityId;
export const isCarouselUnderlayWithText = (
  underlay: Underlay,
): underlay is SectionUnderlay<"CarouselUnderlay"> & { textList: readonly string[] } =>
  isCarouselUnderlay(underlay) && !!underlay.textList?.length;

export const isBackgroundImage = hasTypename("Image");
export const isBackgroundVideo = hasTypename("Video");
