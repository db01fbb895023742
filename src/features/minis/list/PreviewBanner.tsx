import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

/** The same word in all languages. */
const BADGE = "PREVIEW";

/** Over the icon of a mini that isn't released yet. */
export const PreviewBanner = () => (
  <Box
    height={16}
    alignSelf="center"
    justifyContent="center"
    paddingHorizontal="space-6"
    borderRadius="radius-max"
    backgroundColor="bg-fill-success-secondary"
  >
    <Text variant="badgeBold" fontSize={8} maxFontSizeMultiplier={1}>
      {BADGE}
    </Text>
  </Box>
);
