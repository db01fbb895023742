import { Box, PlaceholderBox, PressableAnimated, Text } from "@app/minis-sdk";
import { Avatar } from "../../basics/Avatar";
import type { StoreInfo } from "./MinisMerchantBottomSheet";

interface Props {
  storeInfo: StoreInfo | null | undefined;
  loading: boolean;
  onProfilePress: () => void;
}

/** The store above a post. */
export const ShoppablePostsHeader = ({ storeInfo, loading, onProfilePress }: Props) => (
  <PressableAnimated
    accessibilityRole="button"
    accessibilityLabel={storeInfo?.name ?? undefined}
    disabled={loading}
    bounceOnPress={false}
    onPress={onProfilePress}
  >
    <Box flexDirection="row" alignItems="center" paddingVertical="xs-s" paddingHorizontal="gutter">
      {loading || !storeInfo ? (
        <>
          <PlaceholderBox width={44} height={44} borderRadius="m" marginRight="xs" />
          <PlaceholderBox isText width={124} height={22} borderRadius="s100" />
        </>
      ) : (
        <StoreName storeInfo={storeInfo} />
      )}
    </Box>
  </PressableAnimated>
);

export const StoreName = ({ storeInfo: { logoImage, name } }: { storeInfo: StoreInfo }) => (
  <>
    <Avatar
      size="medium"
      color="border-image"
      source={logoImage ? { uri: logoImage.url } : null}
      title={name ?? ""}
    />
    <Text variant="bodyTitleLarge" numberOfLines={1} flexShrink={1}>
      {name}
    </Text>
  </>
);
