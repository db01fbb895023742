import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { type ColorToken, type RadiusToken, useTheme } from "@/shared/components/theme/theme";
import { Avatar } from "./Avatar";
import { type AvatarSize, avatarBorderRadiusMap, avatarSize } from "./avatarSizes";

export const AVATAR_BORDER_WIDTH = 2;

interface StackedAvatar {
  /** Where names can repeat. */
  id?: string;
  displayName: string;
  image?: ImageRecord | null;
  /** Default "s". */
  size?: AvatarSize;
  /** Default: that of the size. */
  borderRadius?: RadiusToken;
}

interface Props {
  avatars: readonly StackedAvatar[];
  /** Sets each avatar off from the one it covers. */
  borderColor?: ColorToken;
}

/** Avatars in a row, each half over the one before it. */
export function StackedAvatars({ avatars, borderColor = "bg-fill-fixed-light" }: Props) {
  const { borderRadii } = useTheme();
  return (
    <HStack>
      {avatars.map(({ id, displayName, image, size = "s", borderRadius }, index) => {
        const radius = borderRadius ?? avatarBorderRadiusMap[size];
        const isFirst = index === 0;
        return (
          <Box
            key={id ?? `${displayName}-${index}`}
            {...(!isFirst && { borderWidth: AVATAR_BORDER_WIDTH, borderColor })}
            style={
              !isFirst && {
                marginLeft: -avatarSize[size] / 2,
                marginVertical: -AVATAR_BORDER_WIDTH,
                borderRadius: borderRadii[radius] + AVATAR_BORDER_WIDTH,
              }
            }
          >
            <Avatar
              size={size}
              name={displayName}
              image={image}
              borderRadius={radius}
              backgroundColor="bg-fill-tertiary"
              foregroundColor="text"
              borderColor="border"
            />
          </Box>
        );
      })}
    </HStack>
  );
}
