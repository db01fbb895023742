import { useIdentityWithAvatar } from "@/network/session/useIdentityWithAvatar";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Icon } from "@/shared/components/icons/Icon";
import { useAvatarUrl } from "@/shop/account/useAvatarUrl";

export const ACCOUNT_AVATAR_TABBAR_PLACEHOLDER_FONT = {
  fontFamily: "GoodSansText-Medium",
  fontSize: { phone: 13, smallPhone: 13 },
  lineHeight: { phone: 18, smallPhone: 18 },
  letterSpacing: -0.5,
};

const SIZE = 32;

/** The signed-in user's picture, or their initial. */
export function ProfileQuickLinkButton() {
  const { identity, currentUser } = useIdentityWithAvatar({ fetchPolicy: "cache-first" });
  const url = useAvatarUrl({ currentUser });
  const initial = identity?.initial;
  if (!url && !initial) return <Icon name="profile-circle" sizeInPixels={SIZE} color="text" />;
  return (
    <Avatar
      scaleToFit
      maxPixelSize={SIZE}
      image={url ? { __typename: "Image", url, sensitive: false } : undefined}
      name={initial}
      placeholderFont={initial ? ACCOUNT_AVATAR_TABBAR_PLACEHOLDER_FONT : undefined}
      borderRadius="radius-max"
      backgroundColor="bg-fill-active"
      foregroundColor="text"
      style={{ width: SIZE, height: SIZE }}
    />
  );
}
