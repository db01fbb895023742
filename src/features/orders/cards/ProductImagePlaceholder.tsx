import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";

interface Props {
  iconSize?: IconSize;
  testID?: string;
}

/** Fills the place of a product's picture that is missing. */
export const ProductImagePlaceholder = ({ iconSize = "l", testID = "PRODUCT_IMAGE_PLACEHOLDER" }: Props) => (
  <Box
    testID={testID}
    width="100%"
    height="100%"
    alignItems="center"
    justifyContent="center"
    backgroundColor="bg-overlay-fixed-dark-04"
  >
    <Icon name="no-image" size={iconSize} color="text-tertiary" />
  </Box>
);
