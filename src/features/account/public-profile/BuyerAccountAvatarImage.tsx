import { useState } from "react";
import { EmptyAvatar } from "@/features/account/avatar/EmptyAvatar";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";

export const PROFILE_AVATAR_SIZE = 100;
const circle = {
  width: PROFILE_AVATAR_SIZE,
  height: PROFILE_AVATAR_SIZE,
  borderRadius: "radius-max",
} as const;

/** The photo of a public profile. */
export function BuyerAccountAvatarImage({ avatarUrl }: { avatarUrl: string | undefined }) {
  const [failedUrl, setFailedUrl] = useState<string>();
  useRetryOnceConnected(!!failedUrl, () => setFailedUrl(undefined));
  return (
    <ElevatedBox {...circle} shadow="xs">
      <Box {...circle} overflow="hidden">
        {avatarUrl && avatarUrl !== failedUrl ? (
          <FastImageBox
            width="100%"
            height="100%"
            source={{ uri: resizeImageUrlForPixelRatio(avatarUrl, 300) }}
            resizeMode="contain"
            testID="avatar-image"
            onError={() => setFailedUrl(avatarUrl)}
          />
        ) : (
          <Box testID="empty-avatar-image">
            <EmptyAvatar size={PROFILE_AVATAR_SIZE} color="bg-fill-fixed-highlight" />
          </Box>
        )}
      </Box>
      <Box
        {...circle}
        position="absolute"
        borderWidth={0.5}
        borderColor="border-image"
        pointerEvents="none"
      />
    </ElevatedBox>
  );
}
