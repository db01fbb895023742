import { RezePreview } from "@app/schema";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const Title = () => <PlaceholderBox isText width={200} height={18} borderRadius="radius-4" />;
const TextLine = () => <PlaceholderBox isText width={60} height={12} borderRadius="radius-4" />;

interface CardProps {
  isCompact?: boolean;
  /** As wide as the layout allows, and as high. */
  unsetHeight?: boolean;
  hasText?: boolean;
}

export const RezeLogoCardPlaceholder = ({
  isCompact = false,
  unsetHeight = false,
  hasText = true,
}: CardProps) => (
  <Box
    testID="shops_section_reze_placeholder"
    alignItems="center"
    paddingRight="space-16"
    gap="space-4"
    marginTop={isCompact ? "-space-8" : undefined}
  >
    <PlaceholderBox
      width={unsetHeight ? "100%" : 64}
      height={64}
      unsetHeight={unsetHeight}
      aspectRatio={1}
      borderRadius="radius-16"
    />
    {hasText && (
      <>
        <TextLine />
        <TextLine />
      </>
    )}
  </Box>
);

const shelfItems = ["a", "b", "c", "d", "e"];
const largeShelf = shelfItems.map((key) => (
  <PlaceholderBox key={key} width={240} height={290} borderRadius="radius-12" marginRight="space-16" />
));
const compactShelf = shelfItems.map((key) => <RezeLogoCardPlaceholder key={key} isCompact />);

/** A shelf of stores while it loads. */
export const ShopsShelfPlaceholder = ({ rezePreview }: { rezePreview?: RezePreview | null }) => (
  <Box gap="space-16" overflow="hidden">
    <Title />
    <HStack>
      {(rezePreview ?? RezePreview.STANDARD) === RezePreview.STANDARD ? largeShelf : compactShelf}
    </HStack>
  </Box>
);

/** Two rows of stores while they load. */
export const ShopsGridListPlaceholder = ({ hasText = true }: { hasText?: boolean }) => (
  <Box gap="space-16">
    <Title />
    {["first", "second"].map((row) => (
      <HStack key={row}>
        {shelfItems.slice(0, 4).map((key) => (
          <Box key={key} width="25%">
            <RezeLogoCardPlaceholder unsetHeight hasText={hasText} />
          </Box>
        ))}
      </HStack>
    ))}
  </Box>
);
