import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { NamedList } from "@/features/lists/create/ProductListNameSheet";
import type { ProductList } from "@/features/lists/list/useFetchProductList";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { refetchUserLists } from "@/features/lists/saving/refetches";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useAuthentication } from "@/network/session/authentication";
import { shareLink } from "@/platform/share";
import { useToast } from "@/shared/components/toast/useToast";
import {
  ProductListCollaboratorRemoveDocument,
  ProductListInviteUrlDocument,
  ProductListLeaveDocument,
  ProductListRegenerateInviteTokenDocument,
  ProductListRemoveMutationDocument,
  ProductListSettingsUpdateMutationDocument,
} from "./manageList.generated";

type List = Pick<ProductList, "id" | "publicId" | "name" | "privacyStatus">;

/** What can be done with a whole list. Each tells the user how it went, and answers whether the server did it. */
export function useListActions(list: List) {
  const client = useApolloClient();
  const { showInfo, showError } = useToast();
  const { userPublicId } = useAuthentication();
  const reports = useFavoritesEventReporting();
  const { id, publicId, name } = list;
  const listName = name ?? "";

  async function run<Data, Variables extends Record<string, unknown>>(
    mutation: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    failure: string,
  ) {
    try {
      const { data } = await client.mutate({ mutation, variables } as Parameters<typeof client.mutate>[0]);
      const [payload] = Object.values((data ?? {}) as Record<string, { userErrors?: unknown[] } | null>);
      if (payload && !payload.userErrors?.length) return true;
    } catch {
      // Told below, like a refusal.
    }
    showError(t(`ProductLists.Errors.${failure}`));
    return false;
  }
  const hasLeft = (whose: string | undefined) => {
    if (whose && publicId)
      produceEventBusEvent("leave_product_list", { userPublicId: whose, listId: id, publicListId: publicId });
  };

  return useActions(() => ({
    async remove() {
      if (!(await run(ProductListRemoveMutationDocument, { id }, "Remove"))) return false;
      reports.reportProductListDelete({ listId: id, listName });
      void refetchUserLists(client);
      return true;
    },
    async update({ name: newName, privacyStatus }: NamedList) {
      const variables = { id, name: newName, privacyStatus };
      if (!(await run(ProductListSettingsUpdateMutationDocument, variables, "Update"))) return false;
      if (newName !== listName)
        reports.reportProductListRename({ listId: id, listName: newName, oldListName: listName });
      return true;
    },
    async leave() {
      if (!publicId || !(await run(ProductListLeaveDocument, { publicId }, "Leave"))) return false;
      showInfo(t("ProductLists.LeaveListSheet.SuccessToast", { collectionName: listName }));
      hasLeft(userPublicId.peek());
      void refetchUserLists(client);
      return true;
    },
    async removeCollaborator(whose: string, collaboratorName: string) {
      if (!publicId) return false;
      const variables = { publicId, userPublicId: whose };
      if (!(await run(ProductListCollaboratorRemoveDocument, variables, "RemoveCollaborator"))) return false;
      showInfo(t("ProductLists.RemoveCollaboratorSheet.SuccessToast", { collaboratorName }));
      hasLeft(whose);
      refetchShown(client, "ProductListQuery");
      return true;
    },
    async resetInviteLink() {
      if (!(await run(ProductListRegenerateInviteTokenDocument, { id }, "Update"))) return false;
      showInfo(t("ProductLists.ResetInviteSheet.ResetTokenSuccess"));
      return true;
    },
    /** Lets the user send others the link that makes them members. */
    async invite() {
      if (!publicId) return;
      try {
        const { data } = await client.query({
          query: ProductListInviteUrlDocument,
          variables: { publicId },
          fetchPolicy: "network-only",
        });
        const url = data?.productList?.inviteUrl;
        if (!url) throw new Error("The list has no invitation");
        await shareLink(url);
      } catch {
        showError(t("ProductLists.Errors.Invite"));
      }
    },
  })).send;
}
