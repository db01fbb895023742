import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreScreenContext } from "@/features/store/page/context";
import { HEADER_HEIGHT } from "@/features/store/page/metrics";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { BorderRadii } from "@/shared/components/theme/sizes";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import { OVERLAP } from "./metrics";
import { StoreScreenNavigationBarExtras } from "./StoreScreenNavigationBarExtras";

/** Leaves the store's picture in sight, and says whose page it is. */
export function StoreScreenListHeader() {
  const { rezeId, reze, presentedReze, lockupLayoutY } = useStoreScreenContext();
  const backgroundColor = useStoreScreenColors().adjustedBackgroundColor.value;
  const navigation = useTovoNavigation();
  const store = presentedReze.value;
  if (!store) return null;
  const description = reze.value?.visualTheme?.description;
  return (
    <Box paddingBottom="space-24">
      <Box height={HEADER_HEIGHT} />
      {/* The picture leaves more slowly than the list: what follows in the list must not stand on it. */}
      <Box
        pointerEvents="none"
        position="absolute"
        left={0}
        right={0}
        style={{
          top: HEADER_HEIGHT - OVERLAP,
          height: HEADER_HEIGHT / 2 + OVERLAP,
          ...sheet,
          backgroundColor,
        }}
      />
      <VStack
        gap="space-16"
        paddingTop="space-20"
        paddingHorizontal="screen-margin"
        style={{ marginTop: -OVERLAP }}
        onLayout={({ nativeEvent }) => lockupLayoutY.set(nativeEvent.layout.y)}
      >
        <HStack alignItems="center" justifyContent="space-between" flexWrap="wrap" gap="space-12">
          <MerchantLockup
            hideAvatar
            rezeName={store.name ?? ""}
            productReviewAnalytics={store.productReviewAnalytics}
            onRatingsPress={() => navigation.navigate("AllMerchantReviewsDisplay", { rezeId })}
            style={{ flexShrink: 1 }}
          />
          <StoreScreenNavigationBarExtras placement="header" />
        </HStack>
        {description && <Text variant="bodySmall">{description}</Text>}
      </VStack>
    </Box>
  );
}

const sheet = {
  borderTopLeftRadius: BorderRadii["radius-20"],
  borderTopRightRadius: BorderRadii["radius-20"],
};
