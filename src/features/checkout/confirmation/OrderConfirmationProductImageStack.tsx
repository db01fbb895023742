import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { ConfirmedLineItemFragment } from "./confirmation.generated";

const SIZE = 50;
const SHOWN = 2;

type Item = Pick<ConfirmedLineItemFragment, "id" | "productTitle" | "image">;

interface Props<LineItem extends Item> {
  lineItems: readonly LineItem[];
  onLineItemPress?: (lineItem: LineItem) => void;
  onShowDetails?: () => void;
}

/** The first things that were bought, and how many more there are. */
export function OrderConfirmationProductImageStack<LineItem extends Item>({
  lineItems,
  onLineItemPress,
  onShowDetails,
}: Props<LineItem>) {
  const more = lineItems.length - SHOWN;
  return (
    <HStack justifyContent="flex-end" gap="space-4">
      {lineItems.slice(0, SHOWN).map((lineItem) => (
        <Touchable
          key={lineItem.id}
          testID="line-item-image"
          accessibilityRole="image"
          accessibilityLabel={lineItem.productTitle ?? undefined}
          disabled={!onLineItemPress}
          onPress={() => onLineItemPress?.(lineItem)}
        >
          <Picture url={lineItem.image?.url} thumbhash={lineItem.image?.thumbhash} />
        </Touchable>
      ))}
      {more > 0 && (
        <Touchable
          testID="overflow-tile"
          accessibilityRole="button"
          disabled={!onShowDetails}
          onPress={onShowDetails}
        >
          <Tile>
            <Text variant="buttonSmall">+{more}</Text>
          </Tile>
        </Touchable>
      )}
    </HStack>
  );
}

const Tile = ({ children }: { children: React.ReactNode }) => (
  <Box
    width={SIZE}
    height={SIZE}
    alignItems="center"
    justifyContent="center"
    backgroundColor="bg-fill-secondary"
    borderRadius="radius-8"
  >
    {children}
  </Box>
);

function Picture({ url, thumbhash }: { url?: string | null; thumbhash?: string | null }) {
  if (!url) {
    return (
      <Tile>
        <Icon name="no-image" color="text-placeholder" />
      </Tile>
    );
  }
  return (
    <FastImageWithCachedPreview
      source={{ uri: resizeImageForPixelRatio(createReducedImageFromUrl(url), SIZE) }}
      thumbhash={thumbhash}
      style={{ width: SIZE, height: SIZE, borderRadius: 8 }}
    />
  );
}
