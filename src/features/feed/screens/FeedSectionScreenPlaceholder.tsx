import { ScrollView, useWindowDimensions } from "react-native";
import { CompactProductCardPlaceholder } from "@/features/feed/placeholders/CompactProductCardPlaceholder";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Spacing } from "@/shared/components/theme/sizes";

const ROWS = ["first", "second", "third", "fourth"];

/** A screen of products in two columns, while they load. */
export function FeedSectionScreenPlaceholder() {
  const { width } = useWindowDimensions();
  const cardWidth = (width - 2 * Spacing["screen-margin"] - Spacing["space-8"]) / 2;
  return (
    <ScreenWidthContainer>
      <ScrollView showsVerticalScrollIndicator={false}>
        <ContentMarginContainer>
          <Box paddingTop="space-8" gap="space-16">
            {ROWS.map((row) => (
              <HStack key={row} gap="space-8">
                <CompactProductCardPlaceholder width={cardWidth} height={cardWidth} />
                <CompactProductCardPlaceholder width={cardWidth} height={cardWidth} />
              </HStack>
            ))}
          </Box>
        </ContentMarginContainer>
      </ScrollView>
    </ScreenWidthContainer>
  );
}
