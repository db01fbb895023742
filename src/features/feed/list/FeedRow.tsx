import { SectionProductActions } from "@/features/feed/actions/ProductActionsProvider";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import { Section } from "@/features/feed/section/Section";
import type { FeedSection } from "@/features/feed/types";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";

export interface FeedRowLook {
  /** Of the sections' cards, in points. */
  itemHeightOverride?: number;
  /** The space below each section. */
  sectionPaddingBottomOverride?: SpacingToken;
  sectionBackgroundColor?: ColorToken;
}

/** One section, as every feed shows it. */
export const FeedRow = ({
  section,
  itemHeightOverride,
  sectionPaddingBottomOverride,
  sectionBackgroundColor,
}: FeedRowLook & { section: FeedSection }) => (
  <FeedSectionProvider section={section}>
    <SectionProductActions>
      <Section
        section={section}
        itemHeight={itemHeightOverride}
        paddingBottomOverride={sectionPaddingBottomOverride}
        background={sectionBackgroundColor}
      />
    </SectionProductActions>
  </FeedSectionProvider>
);
