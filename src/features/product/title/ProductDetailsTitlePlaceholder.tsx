import { TextVariants } from "@/core/theme/textVariants";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

const line = { isText: true, height: TextVariants.bodyTitleLarge.fontSize.phone } as const;

export const ProductDetailsTitlePlaceholder = () => (
  <Box paddingHorizontal="screen-margin" marginTop="space-16" marginBottom="space-8">
    <PlaceholderBox {...line} width="80%" marginTop="space-8" />
    <PlaceholderBox {...line} width="20%" marginTop="space-8" />
    <PlaceholderBox {...line} width="30%" marginTop="space-12" />
  </Box>
);
