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

/** Of the store's picture with the room beside it, which comes later than the switch below. */
const WIDTH = 48;

export const VideoSideControls = ({ storeInfo, isMuted, onMutePress, onOpenStoreProfilePress }: Props) => (
  <Box alignItems="center" gap="s" width={WIDTH}>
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
