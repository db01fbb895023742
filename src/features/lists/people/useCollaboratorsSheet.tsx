import { t } from "@/core/i18n/translator";
import type { useListActions } from "@/features/lists/manage/useListActions";
import { useAuthentication } from "@/network/session/authentication";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import type { Members } from "./CollaboratorAvatars";

interface Props {
  members: Members;
  ownedByMe: boolean;
  actions: ReturnType<typeof useListActions>;
  /** After the user has left. */
  onLeft: () => void;
}

/** Gives what shows who shares a list, and lets its owner invite others and send them away. */
export function useCollaboratorsSheet({ members, ownedByMe, actions, onLeft }: Props) {
  const showSheet = useSheet();
  const { userPublicId } = useAuthentication();
  const me = userPublicId.value;
  return () =>
    showSheet(
      (dismiss) => (
        <VStack gap="space-16" paddingHorizontal="screen-margin">
          {members.map(({ id, userProfile }, index) => {
            const name =
              userProfile?.displayName || t("ProductLists.CollaboratorsSheet.AwaitingProfileLabel");
            return (
              <HStack key={id} alignItems="center" gap="space-12">
                <Avatar shape="circle" size="m" image={userProfile?.avatar?.image} name={name} />
                <VStack flex={1}>
                  <Text variant="bodyTitleSmall">{name}</Text>
                  {index === 0 && (
                    <Text variant="caption" color="text-tertiary">
                      {t("ProductLists.CollaboratorsSheet.Owner")}
                    </Text>
                  )}
                </VStack>
                {ownedByMe && index > 0 && userProfile && (
                  <IconButton
                    name="cross"
                    variant="text"
                    color="text-tertiary"
                    accessibilityLabel={t("ProductLists.CollaboratorsSheet.RemoveA11yLabel", { name })}
                    onPress={() => {
                      dismiss();
                      void actions.removeCollaborator(userProfile.id, name);
                    }}
                  />
                )}
              </HStack>
            );
          })}
          {ownedByMe && (
            <>
              <Button
                text={t("ProductLists.CollaboratorsSheet.InviteButton")}
                onPress={() => void actions.invite()}
              />
              <Button
                variant="borderless"
                text={t("ProductLists.ManageInvitationsSheet.ResetInviteLink.Title")}
                onPress={() => {
                  dismiss();
                  void actions.resetInviteLink();
                }}
              />
            </>
          )}
          {!ownedByMe && members.some(({ userProfile }) => userProfile?.id === me) && (
            <Button
              variant="dangerous"
              text={t("ProductLists.LeaveListSheet.Leave")}
              onPress={async () => {
                dismiss();
                if (await actions.leave()) onLeft();
              }}
            />
          )}
        </VStack>
      ),
      { header: { title: t("ProductLists.CollaboratorsSheet.Title") } },
    );
}
