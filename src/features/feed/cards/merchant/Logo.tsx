import { StyleSheet } from "react-native";
import type { AvatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";

interface Props {
  image?: ImageRecord | null;
  rezeName?: string | null;
  /** Default "l". */
  avatarSize?: AvatarSize;
  /** Draws the halo of stores that give cash back. */
  showTovoCash?: boolean;
}

/** A store's logo in the middle of its parent. */
export const Logo = ({ image, rezeName, avatarSize = "l", showTovoCash }: Props) => (
  <Box alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
    <MerchantAvatar
      image={image}
      size={avatarSize}
      rezeName={rezeName}
      hideTint
      showTovoCash={showTovoCash}
    />
  </Box>
);
