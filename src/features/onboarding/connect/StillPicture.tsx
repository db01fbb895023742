import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { PackageDrawing } from "@/shop/orders/PackageDrawing";

const SIZE = 200;

/** A package, and what is the matter with it. Fills its parent in place of a film. */
export function StillPicture({ icon }: { icon: IconName }) {
  // Very large texts would leave a piece of it.
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="bg-fill-brand-tertiary">
      {!isAccessibleFontScale && (
        <Box>
          <PackageDrawing size={SIZE} />
          <Box
            position="absolute"
            right={12}
            bottom={12}
            width={64}
            height={64}
            alignItems="center"
            justifyContent="center"
            borderRadius="radius-max"
            backgroundColor="bg-fill-brand"
          >
            <Icon name={icon} sizeInPixels={32} color="text-fixed-light" />
          </Box>
        </Box>
      )}
    </Box>
  );
}
