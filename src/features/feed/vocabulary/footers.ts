import { hasTypename, isOneOf, typenames } from "./typename";

export const SectionFooterType = typenames(
  "FeedSingleActionFooter",
  "PaginationSectionFooter",
  "TovoCashIncentiveFooter",
  "SectionGeneralFooter",
  "SectionCartFooter",
);
export const isRenderableSectionFooter = isOneOf(SectionFooterType);
export const isSingleActionFooter = hasTypename("FeedSingleActionFooter");
export const isPaginationFooter = hasTypename("PaginationSectionFooter");
export const isTovoCashIncentiveFooter = hasTypename("TovoCashIncentiveFooter");
export const isSectionGeneralFooter = hasTypename("SectionGeneralFooter");
export const isSectionCartFooter = hasTypename("SectionCartFooter");

export const FooterActionType = typenames("AddToCartAction", "AddToCartWithUpsellAction", "ResourceAction");
export const isRenderableFooterAction = isOneOf(FooterActionType);
export const isAddToCartAction = hasTypename("AddToCartAction", "AddToCartWithUpsellAction");
