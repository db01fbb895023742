import { Box, IconButton, PressableAnimated } from "@app/minis-sdk";
import { useNavigation } from "@react-navigation/native";
import { useReze } from "../../data/useReze";
import type { StoreInfo } from "./MinisMerchantBottomSheet";
import { StoreName } from "./ShoppablePostsHeader";
import { useMinisMerchantBottomSheet } from "./useMinisMerchantBottomSheet";

/** A store above its posts, with the way back. A press tells more of it. */
export function CrossMerchantGridHeader({ storeInfo }: { storeInfo: StoreInfo }) {
  // The record that the route holds stays as it was when the shopper follows the store.
  const { reze } = useReze(storeInfo.id);
  const { showBottomSheet, bottomSheet } = useMinisMerchantBottomSheet(reze ?? storeInfo);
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
