import { useApolloClient } from "@apollo/client/react";
import { ProductListPrivacyStatusEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { ProductListAddMutationDocument } from "./createList.generated";
import { refetchUserLists } from "./saving/refetches";

interface NewList {
  listName: string;
  /** Of the product that it begins with; both or none. */
  variantId?: string;
  brokerId?: string;
  privacyStatus?: ProductListPrivacyStatusEnum;
  /** Of the user's public profile, which shows public lists. */
  userHandle?: string;
}

export function useCreateListMutation() {
  const client = useApolloClient();
  const { showError } = useToast();
  const { send } = useActions(() => ({
    /** Answers nothing when no list was made; the user has been told. */
    async onCreate({ listName: name, variantId, brokerId, privacyStatus, userHandle }: NewList) {
      try {
        const item = variantId && brokerId ? { variantId, rezeId: brokerId } : undefined;
        const { data } = await client.mutate({
          mutation: ProductListAddMutationDocument,
          variables: { name, item, privacyStatus },
        });
        void refetchUserLists(client);
        if (userHandle && privacyStatus === ProductListPrivacyStatusEnum.PUBLIC) {
          refetchShown(client, "BuyerProfileQuery");
        }
        const { productList, userErrors } = data?.productListAdd ?? {};
        if (productList && !userErrors?.length) {
          return { name, listId: productList.id, publicId: productList.publicId };
        }
      } catch {
        // Told below, like a refusal.
      }
      showError(t("ProductLists.Errors.Create"));
      return undefined;
    },
  }));
  return send;
}
