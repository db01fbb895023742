import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import type { ListOfProducts } from "@/features/lists/productLists";
import type { AvatarSize } from "@/shared/components/avatar/avatarSizes";
import { StackedAvatars } from "@/shared/components/avatar/StackedAvatars";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

export type Members = NonNullable<ListOfProducts["members"]>["nodes"];

interface Props {
  collaborators: Members;
  /** Default "s". */
  size?: AvatarSize;
  /** Default 3. */
  maxVisible?: number;
  /** Default true: says how many more there are. */
  showRemaining?: boolean;
}

/** Who shares a list. */
export function CollaboratorAvatars({
  collaborators,
  size = "s",
  maxVisible = 3,
  showRemaining = true,
}: Props) {
  const avatars = useMemo(
    () =>
      collaborators.slice(0, maxVisible).map(({ id, userProfile }) => ({
        id,
        displayName: userProfile?.displayName ?? t("ProductLists.CollaboratorsSheet.AwaitingProfileLabel"),
        image: userProfile?.avatar?.image,
        size,
        borderRadius: "radius-max" as const,
      })),
    [collaborators, maxVisible, size],
  );
  const remaining = collaborators.length - avatars.length;
  return (
    <HStack testID="collaborator-avatars" alignItems="center" gap="space-4">
      <StackedAvatars avatars={avatars} />
      {showRemaining && remaining > 0 && (
        <Text variant="bodySmall" color="text-secondary">{`+${remaining}`}</Text>
      )}
    </HStack>
  );
}
