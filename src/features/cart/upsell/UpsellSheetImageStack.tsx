import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const SHOWN = 2;

/** The first products of a cart, one over the other, and how many there are besides. */
export function UpsellSheetImageStack({ images }: { images: readonly (ImageRecord | null | undefined)[] }) {
  const hidden = images.length - SHOWN;
  return (
    <HStack>
      {hidden > 0 && (
        <Tile place={0}>
          <Box
            testID="overflow-tile"
            width={50}
            height={50}
            alignItems="center"
            justifyContent="center"
            backgroundColor="bg-fill-secondary"
          >
            <Text variant="bodySmallBold" maxFontSizeMultiplier={1.2}>{`+${hidden}`}</Text>
          </Box>
        </Tile>
      )}
      {images.slice(0, SHOWN).map((image, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may show the same picture.
        <Tile key={index} place={index + (hidden > 0 ? 1 : 0)}>
          <LineItemImage image={image} />
        </Tile>
      ))}
    </HStack>
  );
}

/** Set off from the next one, which it lies on. */
const Tile = ({ place, children }: { place: number; children: ReactNode }) => (
  <Box
    marginLeft={place > 0 ? "-space-16" : undefined}
    zIndex={SHOWN - place}
    borderWidth={2}
    borderColor="bg-fill-float"
    borderRadius="radius-10"
    overflow="hidden"
    backgroundColor="bg-fill-float"
  >
    {children}
  </Box>
);
