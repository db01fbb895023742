import { useApolloClient } from "@apollo/client/react";
import { ProductListPrivacyStatusEnum } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { ProductListAddMutationDocument } from "./createList.generated";
import { PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES } from "./listQueries";
import type { ListOfProducts } from "./productLists";
import { ProductListsQueryDocument, type ProductListsQueryQuery } from "./productLists.generated";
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

const userLists = { query: ProductListsQueryDocument, variables: PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES };
const listsIn = (data: ProductListsQueryQuery | null | undefined) => data?.productLists?.nodes ?? [];

const last: LastTry<Pick<ListOfProducts, "id" | "publicId"> | null | undefined> = {};

export function useCreateListMutation() {
  const client = useApolloClient();
  const { showError } = useToast();
  const { send } = useActions(() => ({
    /** Answers nothing when no list was made; the user has been told. */
    async onCreate({ listName: name, variantId, brokerId, privacyStatus, userHandle }: NewList) {
      try {
        const item = variantId && brokerId ? { variantId, rezeId: brokerId } : undefined;
        const before = new Set(listsIn(client.readQuery(userLists)).map(({ id }) => id));
        const made = await makeChange(client, {
          async send() {
            const variables = { name, item, privacyStatus };
            const { data } = await client.mutate({ mutation: ProductListAddMutationDocument, variables });
            const { productList, userErrors } = data?.productListAdd ?? {};
            return userErrors?.length ? undefined : productList;
          },
          // More lists may be shown than this brings.
          question: { ...userLists, fetchPolicy: "no-cache" },
          find: (data) => listsIn(data).find((list) => list.name === name && !before.has(list.id)),
          once: { wish: name, last },
          onLate: () => void refetchUserLists(client),
        });
        void refetchUserLists(client);
        if (userHandle && privacyStatus === ProductListPrivacyStatusEnum.PUBLIC) {
          refetchShown(client, "BuyerProfileQuery");
        }
        if (made) return { name, listId: made.id, publicId: made.publicId };
      } catch {
        // Told below, like a refusal.
      }
      showError(t("ProductLists.Errors.Create"));
      return undefined;
    },
  }));
  return send;
}
