import { SectionDisplayOption } from "@app/schema";
import { toContentNodes } from "@/features/feed/nodes/toContentNodes";
import type { SectionAction, ServerSection } from "@/features/feed/serverTypes";
import { getSectionHeight } from "@/features/feed/sizes/cardSize";
import type { BackgroundImage, FeedSection } from "@/features/feed/types";
import { isRenderableSectionFooter } from "@/features/feed/vocabulary/footers";
import { isRenderableSectionHeader } from "@/features/feed/vocabulary/headers";
import {
  isBackgroundImage,
  isBackgroundVideo,
  isRenderableSectionAction,
  isShelfSection,
} from "@/features/feed/vocabulary/sections";
import { getThumbhashDataURL } from "@/shared/components/images/thumbhash";
import { getItemWidth } from "./itemWidth";
import type { FeedSectionOptions } from "./toFeedSections";

export interface SectionPosition {
  /** The section's index in the feed. */
  yPos: number;
  /** Its first row, counted from that of the first section of its group. */
  relativeRow: number;
  /** Its first row in the feed. */
  absoluteRow: number;
}

/** One section as its views draw it. */
export function prepareSection(
  section: ServerSection,
  { yPos, relativeRow, absoluteRow }: SectionPosition,
  options: FeedSectionOptions,
): FeedSection {
  const { id, displayHints, header, footer } = section;
  const has = (option: SectionDisplayOption) => displayHints?.options?.includes(option) ?? false;
  const elevated = has(SectionDisplayOption.ELEVATED);
  const itemsInView = isShelfSection(section) ? shownItemsInView(section) : undefined;
  const cardWidth = getItemWidth(section, { ...options, elevated, itemsInView });
  const nodes = toContentNodes({
    section,
    itemWidth: cardWidth,
    itemRelativeYPos: relativeRow,
    sectionAbsoluteYPos: absoluteRow,
    skipThumbhash: options.skipThumbhash,
  });
  const media = displayHints?.backgroundMedia?.source;

  const fields = {
    yPos,
    absoluteYPos: absoluteRow,
    virtual: false,
    trackingId: JSON.stringify({ sectionId: id, sectionAbsoluteYPos: absoluteRow }),
    grouped: displayHints?.grouped ?? false,
    cardWidth,
    header: isRenderableSectionHeader(header) ? header : undefined,
    footer: isRenderableSectionFooter(footer) ? footer : undefined,
    action: drawableAction(section.action),
    centered: has(SectionDisplayOption.CENTER),
    elevated,
    withDividerLine: has(SectionDisplayOption.DIVIDER_LINE),
    hasDarkTheme:
      elevated &&
      (has(SectionDisplayOption.VIDEO) ||
        has(SectionDisplayOption.IMAGE) ||
        has(SectionDisplayOption.BG_COLOR)),
    backgroundVideo: isBackgroundVideo(media) ? media : undefined,
    backgroundImage: isBackgroundImage(media) ? withPreview(media, options) : undefined,
    height: options.isAccessibleFontScale ? undefined : getSectionHeight(section),
  };
  switch (section.__typename) {
    case "SingleSection":
      return { ...section, ...fields, item: nodes?.[0] };
    case "ShelfSection":
      return { ...section, ...fields, itemsInView, items: { nodes, pageInfo: section.items?.pageInfo } };
    default:
      return { ...section, ...fields, items: { nodes, pageInfo: section.items?.pageInfo } };
  }
}

/** Half a card more shows that a shelf of half the screen's height goes on. */
function shownItemsInView({ itemsInView, displayHints }: ServerSection<"ShelfSection">) {
  const isHalfHigh = displayHints?.options?.includes(SectionDisplayOption.SCREEN_SIZE_HALF);
  return isHalfHigh && itemsInView === 2 ? 2.5 : (itemsInView ?? undefined);
}

function drawableAction(action: ServerSection["action"]): SectionAction | undefined {
  if (!isRenderableSectionAction(action)) return undefined;
  // One selection can't ask for a text and an object of the same name, so the document names this one otherwise.
  return "entryPointLabel" in action
    ? ({ ...action, label: action.entryPointLabel } as SectionAction)
    : action;
}

function withPreview(image: BackgroundImage, { skipThumbhash }: FeedSectionOptions): BackgroundImage {
  const { thumbhash } = image;
  if (!thumbhash || skipThumbhash) return image;
  return {
    ...image,
    // Decoding takes longer than all the rest, and most sections of a feed are never scrolled to.
    get thumbhashDataURL() {
      return getThumbhashDataURL(thumbhash);
    },
  };
}
