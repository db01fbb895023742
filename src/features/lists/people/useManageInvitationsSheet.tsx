import { type ReadonlySignal, signal } from "@preact/signals-react";
import { t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import type { List, ListActions } from "@/features/lists/manage/useListActions";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { ListRow } from "@/shared/components/lists/ListRow";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";

interface Props {
  list: List;
  actions: ListActions;
  /** There is somebody to send away. */
  isShared: boolean;
}

const textOf = (name: string) => t(`ProductLists.ManageInvitationsSheet.${name}`);

/** Gives what lets a list's owner take its invitations back. */
export function useManageInvitationsSheet({ list, actions, isShared }: Props) {
  const showSheet = useSheet();
  const { showConfirmationSheet } = useConfirmationSheet();
  const reports = useFavoritesEventReporting();
  // The sheet can be opened again before the server has answered.
  const isResetting = useConst(() => signal(false));

  const { send } = useActions(() => ({
    show: () =>
      showSheet(
        (dismiss) => (
          <>
            <ResetInviteLinkRow
              isResetting={isResetting}
              onPress={() => {
                dismiss();
                send.reset();
              }}
            />
            {isShared && (
              <ListRow
                iconName="delete"
                iconColor="text-critical"
                textColor="text-critical"
                text={textOf("RemoveAllCollaborators")}
                onPress={() => {
                  dismiss();
                  send.removeAll();
                }}
              />
            )}
          </>
        ),
        { header: { title: textOf("Title") } },
      ),
    reset() {
      reports.reportResetInviteLinkTapped(list.id);
      showConfirmationSheet({
        title: t("ProductLists.ResetInviteSheet.Title"),
        body: t("ProductLists.ResetInviteSheet.Message"),
        confirmText: t("ProductLists.ResetInviteSheet.ResetButton"),
        cancelText: t("ProductLists.ResetInviteSheet.CancelButton"),
        destructive: true,
        async onConfirm() {
          isResetting.value = true;
          await actions.resetInviteLink();
          isResetting.value = false;
        },
        onCancel: () => reports.reportResetInviteLinkCancelled(list.id),
      });
    },
    removeAll: () =>
      showConfirmationSheet({
        title: t("ProductLists.RemoveAllCollaboratorsSheet.Title"),
        body: t("ProductLists.RemoveAllCollaboratorsSheet.Body"),
        confirmText: t("ProductLists.RemoveAllCollaboratorsSheet.Remove"),
        destructive: true,
        onConfirm: () => void actions.removeAllCollaborators(),
      }),
  }));
  return send.show;
}

interface ResetProps {
  isResetting: ReadonlySignal<boolean>;
  onPress: () => void;
}

const ResetInviteLinkRow = ({ isResetting, onPress }: ResetProps) => (
  <ListRow
    accessibilityRole="menuitem"
    iconName="link"
    iconSize="xl"
    text={textOf("ResetInviteLink.Title")}
    subtext={textOf("ResetInviteLink.Subtext")}
    disabled={isResetting.value}
    onPress={onPress}
  />
);
