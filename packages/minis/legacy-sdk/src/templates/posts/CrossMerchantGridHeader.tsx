import { Box, IconButton, PressableAnimated } from "@app/minis-sdk";
import { useNavigation } from "@react-navigation/native";
import type { StoreInfo } from "./MinisMerchantBottomSheet";
import { StoreName } from "./ShoppablePostsHeader";
import { useMinisMerchantBottomSheet } from "./useMinisMerchantBottomSheet";

/** A store above its posts, with the way back. A press tells more of it. */
export function CrossMerchantGridHeader({ storeInfo }: { storeInfo: StoreInfo }) {
  const { showBottomSheet, bottomSheet } = useMinisMerchantBottomSheet(storeInfo);
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" paddingVertical="xs" paddingHorizontal="xs-s">
      <BackButton />
      <Box flex={1}>
        <PressableAnimated
          accessibilityRole="button"
          accessibilityLabel={storeInfo.name ?? undefined}
          bounceOnPress={false}
          onPress={showBottomSheet}
        >
          <Box flexDirection="row" alignItems="center">
            <StoreName storeInfo={storeInfo} />
          </Box>
        </PressableAnimated>
      </Box>
      {bottomSheet}
    </Box>
  );
}

export function BackButton() {
  const navigation = useNavigation();
  return (
    <IconButton name="back" variant="plain" accessibilityLabel="Back" onPress={() => navigation.goBack()} />
  );
}
