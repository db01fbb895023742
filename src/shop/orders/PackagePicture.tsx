import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { RadiusToken } from "@/shared/components/theme/theme";

interface Props {
  /** In points. */
  size: number;
  /** Default "radius-8". */
  borderRadius?: RadiusToken;
  testID?: string;
}

/** Stands for a package of which there is no other picture. */
export const PackagePicture = ({ size, borderRadius = "radius-8", testID }: Props) => (
  <Box
    testID={testID}
    width={size}
    height={size}
    alignItems="center"
    justifyContent="center"
    borderRadius={borderRadius}
    backgroundColor="bg-fill-brand-tertiary"
  >
    <Icon name="order" sizeInPixels={0.6 * size} color="text-brand" />
  </Box>
);
