import { useFeed } from "@/features/feed/context/FeedContext";
import { getSectionPaddingBottom } from "@/features/feed/layouts/getSectionPaddingBottom";
import { useContentMargin } from "@/features/feed/layouts/useContentMargin";
import {
  ELEVATED_SECTION_CARD_PADDING_BOTTOM,
  MEDIUM_CARD_HEIGHT_MULTIPLIER,
} from "@/features/feed/sizes/sectionLayout";
import { ITEM_HEIGHT } from "@/features/feed/sizes/stickyFeed";
import { SectionSwipeableActions } from "@/features/feed/swipe/SectionSwipeableActions";
import type { FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";
import { SectionBody } from "./SectionBody";
import { SectionCard } from "./SectionCard";
import { SectionParts } from "./SectionParts";

interface Props {
  section: FeedSection;
  /** Of its card, in points, where all cards of the feed are of one height. */
  itemHeight?: number;
  paddingBottomOverride?: SpacingToken;
  background?: ColorToken;
}

/** A section of a server-driven feed in its own layout. Stands inside a `FeedSectionProvider`. */
export const Section = ({ background, ...section }: Props) => (
  <Box backgroundColor={background}>
    {section.section.elevated ? <ElevatedSection {...section} /> : <PlainSection {...section} />}
  </Box>
);

function PlainSection({ section, paddingBottomOverride }: Props) {
  const paddingBottom = getSectionPaddingBottom(section, paddingBottomOverride);
  const margin = useContentMargin(false);
  return (
    <SectionSwipeableActions section={section} paddingBottom={paddingBottom}>
      <Box paddingHorizontal={margin} paddingBottom={paddingBottom}>
        <SectionParts section={section}>
          <SectionBody section={section} />
        </SectionParts>
      </Box>
    </SectionSwipeableActions>
  );
}

function ElevatedSection({ section, itemHeight, paddingBottomOverride }: Props) {
  const { dynamicHeightsEnabled = false } = useFeed();
  const height = itemHeight ?? (dynamicHeightsEnabled ? shareOfScreen(section) : undefined);
  const hasFixedHeight = height !== undefined;
  const paddingBottom = hasFixedHeight
    ? (paddingBottomOverride ?? "space-16")
    : getSectionPaddingBottom(section, paddingBottomOverride);
  return (
    <SectionSwipeableActions section={section} paddingBottom={paddingBottom}>
      <SectionCard section={section} height={height} hasDynamicCardHeight={dynamicHeightsEnabled} />
      <Box
        // Takes back what a card of its own height keeps free below itself.
        marginTop={hasFixedHeight ? undefined : `-${ELEVATED_SECTION_CARD_PADDING_BOTTOM}`}
        paddingBottom={paddingBottom}
      />
    </SectionSwipeableActions>
  );
}

const shareOfScreen = ({ height }: FeedSection) =>
  height && (height === "FULL" ? ITEM_HEIGHT : ITEM_HEIGHT * MEDIUM_CARD_HEIGHT_MULTIPLIER);
