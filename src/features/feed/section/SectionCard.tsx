import { ElevatedCard } from "@/features/feed/backgrounds/ElevatedCard";
import type { SectionDisplayHints } from "@/features/feed/serverTypes";
import { ELEVATED_SECTION_CARD_PADDING_BOTTOM } from "@/features/feed/sizes/sectionLayout";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { isDarkColor } from "@/shared/components/images/colorTests";
import { Spacing } from "@/shared/components/theme/sizes";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { SectionCardContent } from "./SectionCardContent";
import { TouchableSectionCard } from "./TouchableSectionCard";
import { useFeedActionWithMinis } from "./useFeedActionWithMinis";

interface SectionCardProps {
  section: FeedSection;
  /** In points. */
  height?: number;
  /** The height belongs to the screen, and the card keeps to it. */
  hasDynamicCardHeight: boolean;
  testID?: string;
}

/** A section framed as a card. */
export function SectionCard({ section, height, hasDynamicCardHeight, testID }: SectionCardProps) {
  const { displayHints, action } = section;
  const { type } = useTheme();
  const { sectionPressed } = useFeedTracking();
  const offered = useFeedActionWithMinis({ action, reportPressEvent: sectionPressed });
  const contentHeight =
    height === undefined ? undefined : Math.max(height - Spacing[DYNAMIC_CARD_SPACING], 0);

  const content = <SectionCardContent section={section} height={contentHeight} />;
  const card = (
    <Box
      testID={testID}
      paddingBottom={ELEVATED_SECTION_CARD_PADDING_BOTTOM}
      paddingHorizontal={hasDynamicCardHeight ? DYNAMIC_CARD_SPACING : "screen-margin"}
      height={hasDynamicCardHeight ? height : undefined}
    >
      {offered ? (
        <TouchableSectionCard displayHints={displayHints} title={offered.text} onPress={offered.onPress}>
          {content}
        </TouchableSectionCard>
      ) : (
        <ElevatedCard displayHints={displayHints}>{content}</ElevatedCard>
      )}
    </Box>
  );
  const suited = themeOn(displayHints);
  // A light page may have a theme of its own.
  if (!suited || (suited === "light" && type === "light")) return card;
  return <AppThemeProvider forceTheme={suited}>{card}</AppThemeProvider>;
}

/** What can be read on the card's own background. Without one the card is as dark as the page. */
function themeOn(displayHints: SectionDisplayHints | null | undefined) {
  const { backgroundMedia, backgroundColorHsl } = displayHints ?? {};
  if (backgroundMedia) return "dark";
  return backgroundColorHsl && (isDarkColor(backgroundColorHsl) ? "dark" : "light");
}
