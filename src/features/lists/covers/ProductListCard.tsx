import { ProductListPrivacyStatusEnum } from "@app/schema";
import { useMemo } from "react";
import { useSharedValue } from "react-native-reanimated";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { CollaboratorAvatars } from "@/features/lists/people/CollaboratorAvatars";
import type { ListOfProducts } from "@/features/lists/productLists";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { CARD_HEIGHT, generateImagePositions, getImageSize } from "./coverLayouts";
import { listNameOf } from "./listNameOf";
import { PrivacyBadge } from "./PrivacyBadge";
import { ProductListItemImage } from "./ProductListItemImage";
import { productImagesFrom } from "./productImagesFrom";

export const CARD_WIDTH = 168;
const NAME_HEIGHT = 56;

interface Props {
  list: ListOfProducts;
  /** Its place among the lists. */
  xPos: number;
  /** The row, where there are several. */
  yPos?: number;
  width?: number;
  pageType: PageType;
  /** For recycled rows: the pictures would leave over the list that comes next. */
  disableImageExitAnimation?: boolean;
  onPress: () => void;
}

/** A list as a card, with some of what it holds scattered over it. */
export function ProductListCard({
  list,
  xPos,
  yPos = 0,
  width = CARD_WIDTH,
  pageType,
  disableImageExitAnimation,
  onPress,
}: Props) {
  const name = listNameOf(list);
  const reports = useFavoritesEventReporting();
  const eventData = { item: list, xPos, yPos };
  const isPressed = useSharedValue(false);
  const images = productImagesFrom(list.listItems?.nodes);
  const positions = useMemo(() => generateImagePositions(images.length), [images.length]);
  const nameHeight = useAccessibleSize(NAME_HEIGHT);
  const members = list.members?.nodes ?? [];
  const isPrivate = list.privacyStatus === ProductListPrivacyStatusEnum.PRIVATE;
  return (
    <TrackingPixel
      id={`product-list-${list.id}`}
      onImpression={() => reports.reportProductListCardViewed({ eventData })}
    >
      <TouchableWithScale
        accessibilityRole="button"
        accessibilityLabel={[name, isPrivate && t("ProductLists.PrivacyBadge.Text")]
          .filter(Boolean)
          .join(", ")}
        onPressIn={() => isPressed.set(true)}
        onPressOut={() => isPressed.set(false)}
        onPress={() => {
          reports.reportProductListCardPress({ eventData, pageType });
          onPress();
        }}
      >
        <Box
          width={width}
          height={CARD_HEIGHT - NAME_HEIGHT + nameHeight}
          borderRadius="radius-20"
          borderWidth={1}
          borderColor="border-tertiary"
          backgroundColor="bg-fill-secondary"
          overflow="hidden"
        >
          <Box flex={1} overflow="hidden">
            {images.slice(0, positions.length).map((url, index) => (
              <ProductListItemImage
                key={url}
                url={url}
                position={positions[index]}
                size={getImageSize(images.length)}
                index={index}
                disableExitAnimation={disableImageExitAnimation}
                isPressed={isPressed}
              />
            ))}
          </Box>
          <HStack
            height={nameHeight}
            alignItems="center"
            gap="space-8"
            paddingHorizontal="space-12"
            backgroundColor="bg-fill"
          >
            <Box flex={1}>
              <Text variant="bodyTitleSmall" numberOfLines={1}>
                {name}
              </Text>
              {isPrivate && <PrivacyBadge />}
            </Box>
            {members.length > 1 && (
              <CollaboratorAvatars collaborators={members} size="xs" maxVisible={2} showRemaining={false} />
            )}
          </HStack>
        </Box>
      </TouchableWithScale>
    </TrackingPixel>
  );
}
