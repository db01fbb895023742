import { Platform, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { PlaceholderBox, type PlaceholderBoxProps } from "@/shared/components/placeholder/PlaceholderBox";
import { Spacing } from "@/shared/components/theme/sizes";

const QUICK_LINK_WIDTHS = [40, 40, 84, 84, 112, 88];

const Shape = (props: PlaceholderBoxProps) => (
  <PlaceholderBox backgroundColor="bg-fill-secondary" borderRadius="radius-16" {...props} />
);

/** The home feed as page-high cards under its shortcuts, while it loads. */
export function HomeFeedLoading() {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = top + (Platform.OS === "android" ? Spacing["space-8"] : 0);
  return (
    <FullScreenPlaceholder>
      <Box testID="FEED_PLACEHOLDER" gap="space-8" marginHorizontal="space-8" style={{ height }}>
        <HStack
          gap="space-4"
          marginHorizontal="space-4"
          style={{ height: top + HEADER_HEIGHT, paddingTop }}
          overflow="hidden"
        >
          {QUICK_LINK_WIDTHS.map((width, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move.
            <Shape key={index} width={width} height={40} borderRadius="radius-max" />
          ))}
        </HStack>
        <HStack gap="space-8" alignItems="center">
          <Shape width="85%" height={62} />
          <Shape height={60} />
        </HStack>
        <Shape unsetHeight flex={1} />
        <Box style={{ height: Math.max(0, bottom - Spacing["space-8"]) }}>
          <Shape height={bottom} borderRadius="radius-12" />
        </Box>
      </Box>
    </FullScreenPlaceholder>
  );
}
