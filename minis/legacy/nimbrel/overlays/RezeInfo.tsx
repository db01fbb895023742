import { Box, Button, Text, Touchable } from "@app/minis-legacy-sdk";
import { EVENTS, useAnalytics } from "../events/useAnalytics";
import { SCREEN_NAME, useNimbrelNavigation } from "../routes";
import { useVideoGridContext } from "../videos/VideoGridProvider";
import type { VideoBadge } from "./getVideoBadgesList";
import { useFollowReze } from "./useFollowReze";
import { VideoSideControls } from "./VideoSideControls";

export interface StoreInfo {
  id: string;
  name?: string | null;
  isFollowing?: boolean | null;
  logoImage?: { url: string } | null;
}

interface Props {
  storeInfo?: StoreInfo | null;
  videoId: string;
  videoBadges: VideoBadge[];
  isMuted: boolean;
  /** Without it the film has no sound. */
  setIsMuted?: (isMuted: boolean) => void;
}

/** A film's store and its sound. The store leads to all its films. */
export function RezeInfo({ storeInfo, videoId, videoBadges: badges, isMuted, setIsMuted }: Props) {
  const navigation = useNimbrelNavigation();
  const { setGridMode } = useVideoGridContext();
  const send = useAnalytics();

  function openStoreProfile() {
    if (!storeInfo) return;
    setGridMode("STORE_PROFILE", { rezeGID: storeInfo.id });
    // A film that was opened from the grid goes back to it.
    navigation.navigate(SCREEN_NAME.VIDEO_GRID, undefined, { pop: true });
    send({ eventName: EVENTS.OPEN_STORE_SCREEN, rezeId: storeInfo.id, videoId, badges });
  }

  return (
    <Box flexDirection="row" alignItems="flex-end" gap="xs" paddingHorizontal="xs">
      <Box flex={1}>
        {storeInfo && (
          // The store's picture does the same for screen readers, which find nothing within a pressable.
          <Touchable accessible={false} onPress={openStoreProfile}>
            <Box flexDirection="row" alignItems="center" gap="xs">
              <Text
                variant="bodyTitleLarge"
                color="foregrounds-contrasting"
                fontWeight="500"
                flexShrink={1}
                numberOfLines={1}
                adjustsFontSizeToFit
              >
                {storeInfo.name}
              </Text>
              <FollowButton storeInfo={storeInfo} videoId={videoId} badges={badges} />
            </Box>
          </Touchable>
        )}
      </Box>
      <VideoSideControls
        storeInfo={storeInfo}
        isMuted={isMuted}
        onMutePress={setIsMuted && (() => setIsMuted(!isMuted))}
        onOpenStoreProfilePress={openStoreProfile}
      />
    </Box>
  );
}

interface FollowButtonProps {
  storeInfo: StoreInfo;
  videoId: string;
  badges: VideoBadge[];
}

function FollowButton({
  storeInfo: { id: rezeId, isFollowing: isInitialFollowing },
  ...film
}: FollowButtonProps) {
  const { isFollowing, buttonText, handleFollow } = useFollowReze({ rezeId, isInitialFollowing });
  const send = useAnalytics();
  async function toggle() {
    const eventName = isFollowing ? EVENTS.UNFOLLOW_STORE : EVENTS.FOLLOW_STORE;
    if (await handleFollow()) send({ eventName, rezeId, ...film });
  }
  return <Button size="s" variant="overlay" text={buttonText} onPress={toggle} />;
}
