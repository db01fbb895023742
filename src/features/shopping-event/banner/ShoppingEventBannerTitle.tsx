import type { LayoutRectangle } from "react-native";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  bannerTitle: string;
  /** Takes its room, but is not seen. */
  hidden?: boolean;
  onPlaced?: (place: LayoutRectangle) => void;
}

export const ShoppingEventBannerTitle = ({ bannerTitle, hidden = false, onPlaced }: Props) => (
  <HStack
    testID="BANNER_TITLE_CONTAINER"
    gap="space-4"
    paddingHorizontal="space-4"
    opacity={hidden ? 0 : 1}
    onLayout={onPlaced && (({ nativeEvent }) => onPlaced(nativeEvent.layout))}
  >
    <Text variant="captionBold" color="bg-fill">
      {bannerTitle}
    </Text>
  </HStack>
);
