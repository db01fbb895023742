import { ProductListPrivacyStatusEnum } from "@app/schema";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { DEFAULT_PRIVACY_STATUS } from "@/features/lists/listQueries";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { useCreateListMutation } from "@/features/lists/useCreateListMutation";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { CreateNewProductListSheet } from "./CreateNewProductListSheet";
import type { NamedList } from "./ProductListNameSheet";
import type { MadeList } from "./useListSnackBars";
import { usePublicNamePrompt } from "./usePublicNamePrompt";

interface Options {
  /** Of what goes into the new list; both or none. */
  variantId?: string;
  brokerId?: string;
  productId?: string;
  imageUrl?: string;
  isPublicByDefault?: boolean;
  /** Of the user's public profile, which shows public lists. */
  userHandle?: string;
  onCreated?: (list: MadeList) => void;
}

/** Gives what opens the sheet that makes a new list. */
export function useCreateProductListSheet() {
  const showSheet = useSheet();
  const { onCreate } = useCreateListMutation();
  const { reportProductListCreated } = useFavoritesEventReporting();
  const { promptForPublicName } = usePublicNamePrompt();
  const { send } = useActions(() => ({
    showCreateProductListSheet(options: Options = {}) {
      const { isPublicByDefault, imageUrl } = options;
      showSheet(
        (dismiss) => (
          <CreateNewProductListSheet
            imageUrl={imageUrl}
            initial={{
              name: "",
              privacyStatus: isPublicByDefault ? ProductListPrivacyStatusEnum.PUBLIC : DEFAULT_PRIVACY_STATUS,
            }}
            onSave={async (list) => {
              const isCreated = await create(list, options);
              if (isCreated) dismiss();
              if (isCreated && list.privacyStatus === ProductListPrivacyStatusEnum.PUBLIC)
                void promptForPublicName();
              return isCreated;
            }}
          />
        ),
        { header: { title: t("ProductLists.NameSheet.CreateTitle") }, avoidKeyboard: true },
      );
    },
  }));

  async function create({ name, privacyStatus }: NamedList, options: Options) {
    const { variantId, brokerId, productId, userHandle, onCreated } = options;
    const product = { variantId, brokerId, productId };
    const created = await onCreate({ variantId, brokerId, listName: name, privacyStatus, userHandle });
    if (!created) return false;
    const { listId, publicId } = created;
    reportProductListCreated({ ...product, listId, listName: name, privacyStatus });
    if (!variantId) {
      produceEventBusEvent("collection_created_from_prompt", {
        productListName: name,
        listId,
        publicId: publicId ?? undefined,
      });
    }
    onCreated?.({ productListName: name, listId, publicId });
    return true;
  }
  return send;
}
