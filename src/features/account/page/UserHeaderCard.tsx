import { useState } from "react";
import { ZoomIn } from "react-native-reanimated";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import type { SourceWithUri } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize, useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { AccountCardFrame } from "./AccountCardFrame";
import { SavedAndFavoritesImageBox, TILE_SIZE } from "./SavedAndFavoritesImageBox";

const CARD_HEIGHT = 110;
const TITLE_HEIGHT = 20;
const TILE_GAP = 4;

export interface HeaderCardTile {
  id: string;
  source: SourceWithUri;
}

interface Props {
  /** Absent while they load. */
  tiles?: readonly HeaderCardTile[];
  title: string;
  /** The card's place: the pictures of the next one come a little later. */
  delayIndex: number;
  placeholderIcon: IconName;
  onPress: () => void;
}

const shrinkingPlace = { width: TILE_SIZE + TILE_GAP, flexShrink: 1 };
const lastPlace = { width: TILE_SIZE, flexShrink: 0 };

const appearing = ZoomIn.duration(800);

/** One of several in a row. With very large text they stand one below another. */
export function HeaderCardFrame(props: BoxProps) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const titleHeight = useAccessibleSize(TITLE_HEIGHT);
  return (
    <AccountCardFrame
      flex={isAccessibleFontScale ? undefined : 1}
      height={CARD_HEIGHT - TITLE_HEIGHT + titleHeight}
      {...props}
    />
  );
}

/** A few pictures of something that the user keeps, and the way to it. */
export function UserHeaderCard({ tiles, title, delayIndex, placeholderIcon, onPress }: Props) {
  const [isPressedDown, setPressedDown] = useState(false);
  return (
    <HeaderCardFrame>
      <Touchable
        testID="saved-and-favourites-card-button"
        accessibilityRole="button"
        accessibilityLabel={title}
        feedback="opacity"
        androidOverrideFeedback="opacity"
        style={{ flex: 1 }}
        onPressIn={() => setPressedDown(true)}
        onPressOut={() => setPressedDown(false)}
        onPress={onPress}
      >
        <Box flex={1} padding="space-12" borderRadius="radius-20" overflow="hidden">
          <HStack flex={1} alignItems="center">
            {tiles?.length === 0 && (
              <ReanimatedBox
                entering={appearing}
                width={TILE_SIZE}
                height={TILE_SIZE}
                alignItems="center"
                justifyContent="center"
                borderRadius="radius-max"
                backgroundColor="bg-fill-placeholder"
              >
                <Icon name={placeholderIcon} color="text" />
              </ReanimatedBox>
            )}
            {tiles?.map(({ id, source }, index) => (
              // In a narrow card all places but the last one shrink, and the pictures overlap.
              <Box key={id} {...(index < tiles.length - 1 ? shrinkingPlace : lastPlace)}>
                <SavedAndFavoritesImageBox
                  index={index}
                  delayIndex={delayIndex}
                  source={source}
                  isPressedDown={isPressedDown}
                />
              </Box>
            ))}
          </HStack>
          <Text variant="bodyTitleSmall" numberOfLines={1}>
            {title}
          </Text>
        </Box>
      </Touchable>
    </HeaderCardFrame>
  );
}
