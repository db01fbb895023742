import { ProductListPrivacyStatusEnum } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { listNameOf } from "@/features/lists/covers/listNameOf";
import { EditProductListNameSheet } from "@/features/lists/create/EditProductListNameSheet";
import { DEFAULT_PRIVACY_STATUS } from "@/features/lists/listQueries";
import { type List, useListActions } from "@/features/lists/manage/useListActions";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useConfirmationSheet } from "@/shared/components/sheets/useConfirmationSheet";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useCloseList } from "./useCloseList";

const { PRIVATE, PUBLIC } = ProductListPrivacyStatusEnum;
const noList: List = { id: "", publicId: null, name: null, privacyStatus: null };

interface Props {
  list: List | null | undefined;
  productImages: readonly string[];
  /** Of the public profile that the list was opened from. */
  userHandle?: string;
}

/** Gives what shows an owner all that can be done with a list. */
export function useListMenu({ list, productImages, userHandle }: Props) {
  const shown = list ?? noList;
  const actions = useListActions(shown, userHandle);
  const closeList = useCloseList();
  const showSheet = useSheet();
  const showListSheet = useListSheet();
  const { showConfirmationSheet } = useConfirmationSheet();
  const { reportOverflowButtonClicked, reportProductListRename } = useFavoritesEventReporting();
  const privacyStatus = shown.privacyStatus ?? DEFAULT_PRIVACY_STATUS;
  const isPublic = privacyStatus === PUBLIC;

  const { send } = useActions(() => ({
    open() {
      reportOverflowButtonClicked({ entityId: shown.id, pageType: PageType.ProductListDetails });
      const privacy = isPublic ? PRIVATE : PUBLIC;
      showListSheet(
        [
          { iconName: "pencil", text: t("ProductLists.NameSheet.EditTitle"), onPress: send.edit },
          {
            iconName: isPublic ? "lock-filled" : "globe",
            text: t(`ProductLists.OverflowMenu.${isPublic ? "MakePrivate" : "MakePublic"}`),
            onPress: () => void actions.update({ name: shown.name ?? "", privacyStatus: privacy }),
          },
          {
            iconName: "user-checked",
            text: t("ProductLists.CollaboratorsSheet.InviteButton"),
            onPress: actions.invite,
          },
          {
            iconName: "delete",
            iconColor: "text-critical",
            color: "text-critical",
            text: t("ProductLists.DeleteProductListSheet.Delete"),
            onPress: send.remove,
          },
        ],
        { header: { title: listNameOf(shown) } },
      );
    },
    edit: () =>
      showSheet(
        (dismiss) => (
          <EditProductListNameSheet
            productImages={productImages}
            initial={{ name: shown.name ?? "", privacyStatus }}
            onSave={async (named) => {
              if (!(await actions.update(named))) return false;
              const oldListName = shown.name ?? "";
              reportProductListRename({ listId: shown.id, listName: named.name, oldListName });
              dismiss();
              return true;
            }}
          />
        ),
        { header: { title: t("ProductLists.NameSheet.EditTitle") }, avoidKeyboard: true },
      ),
    remove: () =>
      showConfirmationSheet({
        title: t("ProductLists.DeleteProductListSheet.Title"),
        body: t("ProductLists.DeleteProductListSheet.Body"),
        confirmText: t("ProductLists.DeleteProductListSheet.Delete"),
        cancelText: t("ProductLists.DeleteProductListSheet.Cancel"),
        destructive: true,
        async onConfirm() {
          if (await actions.remove()) closeList();
        },
      }),
  }));
  return send.open;
}
