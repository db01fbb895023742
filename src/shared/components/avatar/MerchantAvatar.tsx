import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Avatar } from "./Avatar";
import { type AvatarSize, avatarBorderRadiusMap } from "./avatarSizes";
import { IncentiveHalo } from "./IncentiveHalo";

interface MerchantAvatarProps {
  image?: ImageRecord | null;
  /** Default "m". */
  size?: AvatarSize;
  rezeName?: string | null;
  hideTint?: boolean;
  /** Draws the halo of stores that give cash back. */
  showTovoCash?: boolean;
  /** Where the store is featured; another halo tells so. */
  featuredIn?: readonly unknown[] | null;
}

/** A store's logo. */
export function MerchantAvatar({
  image,
  size = "m",
  rezeName,
  hideTint,
  showTovoCash = false,
  featuredIn,
}: MerchantAvatarProps) {
  const avatar = <Avatar image={image} size={size} name={rezeName} hideTint={hideTint} />;
  if (!showTovoCash) return avatar;
  return (
    <IncentiveHalo borderRadius={avatarBorderRadiusMap[size]} isFeatured={!!featuredIn?.length}>
      {avatar}
    </IncentiveHalo>
  );
}
