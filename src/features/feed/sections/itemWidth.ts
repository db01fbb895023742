import { ContentItemSize, SectionContentOption } from "@app/schema";
import type { ServerSection } from "@/features/feed/serverTypes";
import { getCardWidth } from "@/features/feed/sizes/cardWidth";
import {
  CAROUSEL_PEEK_ACCESSIBLE,
  CAROUSEL_PEEK_STANDARD,
  CONTENT_ITEM_SMALL_PEEK,
  DEFAULT_ITEMS_PER_ROW,
  elevatedContainerWidth,
} from "@/features/feed/sizes/sectionLayout";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { Spacing } from "@/shared/components/theme/sizes";
import type { FeedSectionOptions } from "./toFeedSections";

/** The share of its container that a medium card alone in its row takes. */
const MEDIUM_CARD_SHARE = 0.85;

/** The width of the section's cards, in points. */
export function getItemWidth(
  section: ServerSection,
  {
    elevated,
    itemsInView,
    isAccessibleFontScale: hasVeryLargeText = false,
    dynamicHeightsEnabled,
    containerWidth: feedWidth,
  }: FeedSectionOptions & { elevated: boolean; itemsInView?: number },
): number {
  const itemSize = section.metadata?.itemSize;
  const isAccessibleFontScale = hasVeryLargeText && !showsLogos(section);
  const containerWidth = elevated ? elevatedContainerWidth(feedWidth) : feedWidth;
  const shared = {
    isAccessibleFontScale,
    containerWidth,
    screenMargin: dynamicHeightsEnabled ? Spacing[DYNAMIC_CARD_SPACING] : undefined,
  };
  switch (section.__typename) {
    case "ListSection":
      return getCardWidth({
        ...shared,
        displayKind: "GRID",
        cardsPerRow: section.itemsPerRow || DEFAULT_ITEMS_PER_ROW,
        spaceBetweenCards: Spacing["space-8"],
      });
    case "ShelfSection": {
      if (section.displayHints?.contentHints?.options?.includes(SectionContentOption.CAROUSEL)) {
        const shelfCardPeek = isAccessibleFontScale ? CAROUSEL_PEEK_ACCESSIBLE : CAROUSEL_PEEK_STANDARD;
        return getCardWidth({ ...shared, displayKind: "SHELF", cardsPerRow: 1, shelfCardPeek });
      }
      const isOneSmallCard = itemSize === ContentItemSize.S && section.itemsInView === 1;
      return getCardWidth({
        ...shared,
        displayKind: "SHELF",
        cardsPerRow: itemsInView || undefined,
        shelfCardPeek: isOneSmallCard ? CONTENT_ITEM_SMALL_PEEK : undefined,
      });
    }
    default:
      return getCardWidth({
        ...shared,
        displayKind: "SINGLE",
        containerWidth:
          containerWidth && itemSize === ContentItemSize.M
            ? containerWidth * MEDIUM_CARD_SHARE
            : containerWidth,
      });
  }
}

/** They have no text that grows, and would stand far apart with one a row. */
const showsLogos = (section: ServerSection) =>
  section.__typename === "ShelfSection" &&
  section.metadata?.itemSize === ContentItemSize.XS &&
  section.items?.nodes?.[0]?.__typename === "MerchantCard";
