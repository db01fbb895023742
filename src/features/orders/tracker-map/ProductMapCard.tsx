import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { Collage } from "@/shared/components/images/Collage";

export const PRODUCT_MAP_MARKER_SIZE = 96;
const TICK_SIZE = 12;
const PICTURE_SIZE = PRODUCT_MAP_MARKER_SIZE - 8;

/** What is in the package, in a card that points at its place. */
export const ProductMapCard = ({ productImages = [] }: { productImages?: readonly string[] }) => (
  <Box alignItems="center" pointerEvents="none">
    <ElevatedBox shadow="s" padding="space-4" borderRadius="radius-16" backgroundColor="bg-fill-fixed-light">
      {productImages.length ? (
        <Collage images={productImages} size={PICTURE_SIZE} />
      ) : (
        <Box
          width={PICTURE_SIZE}
          height={PICTURE_SIZE}
          borderRadius="radius-12"
          alignItems="center"
          justifyContent="center"
          backgroundColor="bg-overlay-fixed-dark-04"
        >
          <Icon name="order" size="xl" color="text-fixed-dark" />
        </Box>
      )}
    </ElevatedBox>
    <Box height={TICK_SIZE / Math.SQRT2} overflow="hidden">
      <Box
        width={TICK_SIZE}
        height={TICK_SIZE}
        backgroundColor="bg-fill-fixed-light"
        style={{ transform: [{ rotate: "45deg" }], marginTop: -TICK_SIZE / 2 }}
      />
    </Box>
  </Box>
);
