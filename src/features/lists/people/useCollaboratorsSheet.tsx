import { type Signal, signal } from "@preact/signals-react";
import { ScrollView, useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { ProductList } from "@/features/lists/list/useFetchProductList";
import type { ListActions } from "@/features/lists/manage/useListActions";
import { useAuthentication } from "@/network/session/authentication";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { Members } from "./CollaboratorAvatars";
import { useAvatarName } from "./useAvatarName";
import { useManageInvitationsSheet } from "./useManageInvitationsSheet";

interface Props {
  list: ProductList;
  members: Members;
  actions: ListActions;
  /** After the user has left. */
  onLeft: () => void;
}

/** Gives what shows who shares a list, and lets its owner invite others and send them away. */
export function useCollaboratorsSheet({ list, members, actions, onLeft }: Props) {
  const showSheet = useSheet();
  const { showConfirmationSheet } = useConfirmationSheet();
  const { userPublicId } = useAuthentication();
  const showManageInvitationsSheet = useManageInvitationsSheet({
    list,
    actions,
    isShared: members.length > 1,
  });

  const { send } = useActions(() => ({
    show: () =>
      showSheet(
        (dismiss) => {
          const andDismiss = (act: () => void) => () => {
            dismiss();
            act();
          };
          return (
            <CollaboratorsSheet
              members={members}
              ownedByMe={!!list.ownedByMe}
              myPublicId={userPublicId.peek()}
              // It stays open: most invite more than one.
              onInvite={() => void actions.invite()}
              onManageInvitations={andDismiss(showManageInvitationsSheet)}
              onRemove={(whose, name) => andDismiss(() => send.remove(whose, name))()}
              onLeave={andDismiss(send.leave)}
            />
          );
        },
        { header: { title: t("ProductLists.CollaboratorsSheet.Title") } },
      ),
    remove(whose: string, collaboratorName: string) {
      const removesItems = signal(false);
      showConfirmationSheet({
        title: t("ProductLists.RemoveCollaboratorSheet.Title", { collaboratorName }),
        body: <RemoveItemsCheckbox checked={removesItems} />,
        confirmText: t("ProductLists.RemoveCollaboratorSheet.Remove"),
        destructive: true,
        onConfirm: () => void actions.removeCollaborator(whose, collaboratorName, removesItems.peek()),
      });
    },
    leave: () =>
      showConfirmationSheet({
        title: t("ProductLists.LeaveListSheet.Title"),
        body: t("ProductLists.LeaveListSheet.Body"),
        confirmText: t("ProductLists.LeaveListSheet.Leave"),
        destructive: true,
        async onConfirm() {
          if (await actions.leave()) onLeft();
        },
      }),
  }));
  return send;
}

/** Whether what a person has added goes with them. */
const RemoveItemsCheckbox = ({ checked }: { checked: Signal<boolean> }) => (
  <Checkbox
    marginHorizontal="screen-margin"
    label={t("ProductLists.RemoveCollaboratorSheet.RemoveItems")}
    checked={checked.value}
    onChange={(isChecked) => {
      checked.value = isChecked;
    }}
  />
);

interface SheetProps {
  members: Members;
  ownedByMe: boolean;
  myPublicId: string | undefined;
  onInvite: () => void;
  onManageInvitations: () => void;
  onRemove: (userPublicId: string, name: string) => void;
  onLeave: () => void;
}

function CollaboratorsSheet({ members, ownedByMe, myPublicId, ...on }: SheetProps) {
  const { height } = useWindowDimensions();
  const isMember = members.some(({ userProfile }) => userProfile?.id === myPublicId);
  return (
    <VStack gap="space-16" paddingHorizontal="screen-margin">
      <ScrollView bounces={false} style={{ flexGrow: 0, maxHeight: 0.5 * height }}>
        <VStack gap="space-16">
          {members.map((member, index) => (
            <CollaboratorRow
              key={member.id}
              member={member}
              isMe={member.userProfile?.id === myPublicId}
              isOwner={index === 0}
              onRemove={ownedByMe && index > 0 ? on.onRemove : undefined}
            />
          ))}
        </VStack>
      </ScrollView>
      {ownedByMe && (
        <HStack alignItems="center" justifyContent="space-between">
          <InviteButton onPress={on.onInvite} />
          <IconButton
            name="overflow"
            variant="text"
            accessibilityLabel={t("ProductLists.CollaboratorsSheet.ManageInvitations")}
            onPress={on.onManageInvitations}
          />
        </HStack>
      )}
      {!ownedByMe && isMember && (
        <Button variant="dangerous" text={t("ProductLists.LeaveListSheet.Leave")} onPress={on.onLeave} />
      )}
    </VStack>
  );
}

interface RowProps {
  member: Members[number];
  isMe: boolean;
  isOwner: boolean;
  onRemove?: SheetProps["onRemove"];
}

function CollaboratorRow({ member: { userProfile }, isMe, isOwner, onRemove }: RowProps) {
  const nameOf = useAvatarName();
  const name =
    userProfile?.displayName || t(`ProductLists.CollaboratorsSheet.${isMe ? "Me" : "AwaitingProfileLabel"}`);
  return (
    <HStack alignItems="center" gap="space-12">
      <Avatar shape="circle" size="m" image={userProfile?.avatar?.image} name={nameOf(userProfile)} />
      <VStack flex={1}>
        <Text variant="bodyTitleSmall">{name}</Text>
        {isOwner && (
          <Text variant="caption" color="text-tertiary">
            {t("ProductLists.CollaboratorsSheet.Owner")}
          </Text>
        )}
      </VStack>
      {onRemove && userProfile && (
        <IconButton
          name="cross"
          variant="text"
          color="text-tertiary"
          accessibilityLabel={t("ProductLists.CollaboratorsSheet.RemoveA11yLabel", { name })}
          onPress={() => onRemove(userProfile.id, name)}
        />
      )}
    </HStack>
  );
}

const InviteButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <HStack alignItems="center" gap="space-12">
      <Box
        width={44}
        height={44}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-max"
        backgroundColor="bg-inverse"
      >
        <Icon name="plus-sign" size="l" color="text-inverse" />
      </Box>
      <Text variant="bodyTitleSmall">{t("ProductLists.CollaboratorsSheet.InviteButton")}</Text>
    </HStack>
  </Touchable>
);
