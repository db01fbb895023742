import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { FollowButton } from "@/features/store/follow/FollowButton";
import { useReportFollow } from "@/features/store/follow/useReportFollow";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HEADER_HEIGHT as NAVIGATION_HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { useStoreScreenContext } from "./context";
import { HEADER_HEIGHT } from "./metrics";

/** The store's picture, and below it who it is. */
export function StoreScreenListHeader() {
  const { reze, lockupLayoutY } = useStoreScreenContext();
  const backgroundColor = useStoreScreenColors().background.value;
  const reportFollow = useReportFollow("store");
  const { top } = useSafeAreaInsets();
  const store = reze.value;
  if (!store) return null;

  const { logoImage, description, brandSettings } = store.visualTheme ?? {};
  const { coverImage, thumbnailImage } = brandSettings?.headerTheme ?? {};
  const cover = coverImage ?? thumbnailImage;
  return (
    <Box gap="space-16" paddingBottom="space-24">
      {cover ? (
        <Box height={HEADER_HEIGHT} style={{ backgroundColor }}>
          <FastImageBox
            style={StyleSheet.absoluteFill}
            source={{ uri: cover.url }}
            thumbhash={cover.thumbhash}
          />
        </Box>
      ) : (
        // Below the way back.
        <Box style={{ height: top + NAVIGATION_HEADER_HEIGHT }} />
      )}
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        gap="space-12"
        paddingHorizontal="screen-margin"
        onLayout={({ nativeEvent }) => lockupLayoutY.set(nativeEvent.layout.y)}
      >
        <Box flexShrink={1}>
          <MerchantLockup
            rezeName={store.name ?? ""}
            image={logoImage}
            productReviewAnalytics={store.productReviewAnalytics}
            numberOfLines={2}
          />
        </Box>
        <FollowButton
          rezeId={store.id}
          rezeImage={logoImage}
          followedByMe={store.followedByMe ?? false}
          onFollowPress={reportFollow}
        />
      </Box>
      {description && (
        <Text variant="bodySmall" paddingHorizontal="screen-margin">
          {description}
        </Text>
      )}
    </Box>
  );
}
