import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

interface Props {
  text: string;
  /** In characters. */
  maxLength: number;
}

/** A discount code as it has to be typed. */
export const DiscountBadge = ({ text, maxLength }: Props) => (
  <Box paddingHorizontal="space-6" borderRadius="radius-6" backgroundColor="bg-overlay-fixed-dark-40">
    <Text variant="captionBold" color="text-fixed-light" numberOfLines={1} maxFontSizeMultiplier={1.2}>
      {text.length > maxLength ? `${text.slice(0, maxLength)}…` : text}
    </Text>
  </Box>
);
