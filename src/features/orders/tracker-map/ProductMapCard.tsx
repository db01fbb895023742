import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";

export const PRODUCT_MAP_MARKER_SIZE = 96;
const TICK_SIZE = 12;
const PICTURE_SIZE = PRODUCT_MAP_MARKER_SIZE - 8;
const SHOWN = 4;

/** What is in the package, in a card that points at its place. */
export function ProductMapCard({ productImages = [] }: { productImages?: readonly string[] }) {
  const shown = productImages.slice(0, SHOWN);
  const half = PICTURE_SIZE / 2 - 1;
  // Two stand beside each other, and the third of three lies below them.
  const widthOf = (index: number) =>
    shown.length === 1 || (shown.length === 3 && index === 2) ? PICTURE_SIZE : half;
  return (
    <Box alignItems="center" pointerEvents="none">
      <Box padding="space-4" borderRadius="radius-16" backgroundColor="bg-fill-fixed-light">
        <Box
          width={PICTURE_SIZE}
          height={PICTURE_SIZE}
          borderRadius="radius-12"
          overflow="hidden"
          flexDirection="row"
          flexWrap="wrap"
          gap="space-2"
          alignItems="center"
          justifyContent="center"
          backgroundColor={shown.length ? undefined : "bg-overlay-fixed-dark-04"}
        >
          {shown.length ? (
            shown.map((uri, index) => (
              <FastImageBox
                key={uri}
                source={{ uri }}
                width={widthOf(index)}
                height={shown.length > 2 ? half : PICTURE_SIZE}
              />
            ))
          ) : (
            <Icon name="order" size="xl" color="text-fixed-dark" />
          )}
        </Box>
      </Box>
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
}
