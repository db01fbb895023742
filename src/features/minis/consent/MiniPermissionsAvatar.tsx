import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { createReducedImageFromUrl, type ImageRecord } from "@/shared/components/images/imageRecord";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";

interface Props {
  miniIcon?: ImageRecord | null;
  name?: string | null;
}

/** The mini and the user, side by side. */
export function MiniPermissionsAvatar({ miniIcon, name }: Props) {
  const userPhoto = useAvatarUrl(useIdentityWithAvatar());
  return (
    <Box width={56} height={56} alignItems="center" justifyContent="center">
      <Avatar size="l" image={miniIcon} name={name} style={{ transform: [{ rotate: "5deg" }] }} />
      {userPhoto && (
        <Box position="absolute" bottom={-16} left={-16} style={{ transform: [{ rotate: "-10deg" }] }}>
          <Avatar size="s" shape="circle" image={createReducedImageFromUrl(userPhoto)} />
        </Box>
      )}
    </Box>
  );
}
