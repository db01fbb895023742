import { ProductListPrivacyStatusEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { DEFAULT_PRIVACY_STATUS } from "@/features/lists/listQueries";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useCreateListMutation } from "@/features/lists/useCreateListMutation";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { ProductListNameSheet } from "./ProductListNameSheet";

interface Options {
  /** Of what goes into the new list; both or none. */
  variantId?: string;
  brokerId?: string;
  productId?: string;
  isPublicByDefault?: boolean;
  /** Of the user's public profile, which shows public lists. */
  userHandle?: string;
  onCreated?: () => void;
}

/** Gives what opens the sheet that makes a new list. */
export function useCreateProductListSheet() {
  const showSheet = useSheet();
  const { onCreate } = useCreateListMutation();
  const { showInfo } = useToast();
  const { reportProductListCreated } = useFavoritesEventReporting();
  const showCreateProductListSheet = ({
    isPublicByDefault,
    onCreated,
    userHandle,
    ...product
  }: Options = {}) =>
    showSheet(
      (dismiss) => (
        <ProductListNameSheet
          initial={{
            name: "",
            privacyStatus: isPublicByDefault ? ProductListPrivacyStatusEnum.PUBLIC : DEFAULT_PRIVACY_STATUS,
          }}
          onSave={async ({ name: listName, privacyStatus }) => {
            const created = await onCreate({ ...product, listName, privacyStatus, userHandle });
            if (!created) return false;
            reportProductListCreated({ ...product, listId: created.listId, listName, privacyStatus });
            dismiss();
            if (product.variantId) showInfo(t("ProductLists.AddedTo", { name: listName }));
            onCreated?.();
            return true;
          }}
        />
      ),
      { header: { title: t("ProductLists.NameSheet.CreateTitle") }, avoidKeyboard: true },
    );
  return { showCreateProductListSheet };
}
