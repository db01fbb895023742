import { useMemo } from "react";
import type { ListOfProducts } from "@/features/lists/productLists";
import { type AvatarSize, avatarSize } from "@/shared/components/avatar/avatarSizes";
import { AVATAR_BORDER_WIDTH, StackedAvatars } from "@/shared/components/avatar/StackedAvatars";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAvatarName } from "./useAvatarName";

export type Members = NonNullable<ListOfProducts["members"]>["nodes"];

interface Props {
  collaborators: Members;
  /** Default "s". */
  size?: AvatarSize;
  /** Default 3. */
  maxVisible?: number;
  /** Default true: says how many more there are. */
  showRemaining?: boolean;
  /** Ends with a plus when everybody is in view: others can be asked in. */
  editable?: boolean;
}

/** Who shares a list. */
export function CollaboratorAvatars({
  collaborators,
  size = "s",
  maxVisible = 3,
  showRemaining = true,
  editable = false,
}: Props) {
  const nameOf = useAvatarName();
  const avatars = useMemo(
    () =>
      collaborators.slice(0, maxVisible).map(({ id, userProfile }) => ({
        id,
        displayName: nameOf(userProfile),
        image: userProfile?.avatar?.image,
        size,
        borderRadius: "radius-max" as const,
      })),
    [collaborators, maxVisible, size, nameOf],
  );
  const remaining = collaborators.length - avatars.length;
  return (
    <HStack testID="collaborator-avatars" alignItems="center" gap="space-4">
      <HStack alignItems="center">
        <StackedAvatars avatars={avatars} />
        {editable && remaining === 0 && (
          <Box
            testID="add-collaborator-button"
            width={avatarSize[size] + AVATAR_BORDER_WIDTH}
            height={avatarSize[size] + AVATAR_BORDER_WIDTH}
            alignItems="center"
            justifyContent="center"
            borderRadius="radius-max"
            borderWidth={AVATAR_BORDER_WIDTH}
            borderColor="bg-fill-fixed-light"
            backgroundColor="bg-fill-secondary"
            style={{ marginLeft: -avatarSize[size] / 2 }}
          >
            <Icon name="plus-sign" size="l" color="text" />
          </Box>
        )}
      </HStack>
      {showRemaining && remaining > 0 && (
        <Text variant="bodySmall" color="text-secondary">{`+${remaining}`}</Text>
      )}
    </HStack>
  );
}
