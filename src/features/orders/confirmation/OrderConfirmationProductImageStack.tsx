import { Box } from "@/shared/components/box/Box";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { ConfirmedLineItemFragment } from "./confirmation.generated";

const SIZE = 50;
const SHOWN = 2;

type Item = Pick<ConfirmedLineItemFragment, "id" | "productTitle" | "image"> &
  Partial<Pick<ConfirmedLineItemFragment, "discoveryProduct">>;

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
          disabled={!onLineItemPress || !lineItem.discoveryProduct}
          onPress={() => onLineItemPress?.(lineItem)}
        >
          <LineItemImage image={lineItem.image} imageSize={SIZE} />
        </Touchable>
      ))}
      {more > 0 && (
        <Touchable
          testID="overflow-tile"
          accessibilityRole="button"
          disabled={!onShowDetails}
          onPress={onShowDetails}
        >
          <Box
            width={SIZE}
            height={SIZE}
            alignItems="center"
            justifyContent="center"
            backgroundColor="bg-fill-secondary"
            borderRadius="radius-8"
          >
            <Text variant="buttonSmall">+{more}</Text>
          </Box>
        </Touchable>
      )}
    </HStack>
  );
}
