import { Box, IconButton } from "@app/minis-legacy-sdk";
import { Avatar } from "./Avatar";
import type { StoreInfo } from "./RezeInfo";

interface Props {
  storeInfo?: StoreInfo | null;
  isMuted: boolean;
  /** Without it the film has no sound. */
  onMutePress?: () => void;
  onOpenStoreProfilePress: () => void;
}

export const VideoSideControls = ({ storeInfo, isMuted, onMutePress, onOpenStoreProfilePress }: Props) => (
  <Box alignItems="center" gap="s">
    {storeInfo && (
      <Avatar
        title={storeInfo.name ?? ""}
        source={storeInfo.logoImage ? { uri: storeInfo.logoImage.url } : null}
        onStoreProfilePress={onOpenStoreProfilePress}
      />
    )}
    {onMutePress && (
      <IconButton
        size="xs"
        variant="overlay"
        name={isMuted ? "volume-off" : "volume-full"}
        accessibilityLabel="Toggle mute"
        onPress={onMutePress}
      />
    )}
  </Box>
);
