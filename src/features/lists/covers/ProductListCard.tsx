import { ProductListPrivacyStatusEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import type { ListOfProducts } from "@/features/lists/productLists";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";

const CARD_WIDTH = 168;
const CARD_HEIGHT = 200;
const IMAGE_SIZE = 72;

/** Where a cover's pictures lie: shares of its width and height, and how far they are turned. */
const places = [
  { x: 0.08, y: 0.06, turn: -7 },
  { x: 0.5, y: 0.14, turn: 6 },
  { x: 0.12, y: 0.42, turn: 5 },
  { x: 0.52, y: 0.48, turn: -5 },
] as const;

export const listNameOf = ({ name }: { name?: string | null }) =>
  name || t("ProductLists.AddToProductListSheet.DefaultListTitle");

interface Props {
  list: ListOfProducts;
  onPress: () => void;
}

/** A list as a card, with some of what it holds scattered over it. */
export function ProductListCard({ list, onPress }: Props) {
  const name = listNameOf(list);
  const images = list.listItems?.nodes.flatMap(({ variant }) => variant?.image?.url ?? []) ?? [];
  const isPrivate = list.privacyStatus === ProductListPrivacyStatusEnum.PRIVATE;
  return (
    <TouchableWithScale accessibilityRole="button" accessibilityLabel={name} onPress={onPress}>
      <Box
        width={CARD_WIDTH}
        height={CARD_HEIGHT}
        borderRadius="radius-20"
        backgroundColor="bg-fill-secondary"
        overflow="hidden"
        justifyContent="flex-end"
      >
        {places.map(
          ({ x, y, turn }, index) =>
            images[index] && (
              <Box
                key={images[index]}
                position="absolute"
                borderRadius="radius-12"
                borderWidth={1}
                borderColor="border-image"
                backgroundColor="bg-fill"
                overflow="hidden"
                style={{
                  left: x * CARD_WIDTH,
                  top: y * (CARD_HEIGHT - 40),
                  transform: [{ rotate: `${turn}deg` }],
                }}
              >
                <FastImageBox
                  source={{ uri: resizeImageUrlForPixelRatio(images[index], IMAGE_SIZE) }}
                  width={IMAGE_SIZE}
                  height={IMAGE_SIZE}
                />
              </Box>
            ),
        )}
        <HStack
          alignItems="center"
          gap="space-4"
          paddingHorizontal="space-12"
          paddingVertical="space-8"
          backgroundColor="bg-fill-secondary"
        >
          <Text variant="bodyTitleSmall" numberOfLines={1} flexShrink={1}>
            {name}
          </Text>
          {isPrivate && <Icon name="lock-filled" size="s" color="text-tertiary" />}
        </HStack>
      </Box>
    </TouchableWithScale>
  );
}
