import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { ProductListPrivacyStatusEnum } from "@app/schema";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { openShareSheet } from "@/features/feed/actions/openShareSheet";
import type { NamedList } from "@/features/lists/create/ProductListNameSheet";
import type { ProductList } from "@/features/lists/list/useFetchProductList";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { refetchLists, refetchUserLists } from "@/features/lists/saving/refetches";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useAuthentication } from "@/network/session/authentication";
import { useToast } from "@/shared/components/toast/useToast";
import {
  ProductListCollaboratorRemoveDocument,
  ProductListInviteUrlDocument,
  ProductListLeaveDocument,
  ProductListRegenerateInviteTokenDocument,
  ProductListRemoveAllCollaboratorsDocument,
  ProductListRemoveMutationDocument,
  ProductListSettingsUpdateMutationDocument,
} from "./manageList.generated";

/** Milliseconds: what a new link means takes a moment to read. */
const TOAST_DURATION = 3000;

export type List = Pick<ProductList, "id" | "publicId" | "name" | "privacyStatus">;

/**
 * What can be done with a whole list. Each tells the user how it went, and answers whether the server did it.
 * `userHandle` is that of the public profile that the list was opened from.
 */
export function useListActions(list: List, userHandle?: string) {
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
    optimisticResponse?: object,
  ) {
    try {
      const { data } = await client.mutate({ mutation, variables, optimisticResponse } as Parameters<
        typeof client.mutate
      >[0]);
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

  const refetchProfile = () => {
    if (userHandle) refetchShown(client, "BuyerProfileQuery");
  };

  return useActions(() => ({
    async remove() {
      if (!(await run(ProductListRemoveMutationDocument, { id }, "Remove"))) return false;
      reports.reportProductListDelete({ listId: id, listName });
      void refetchUserLists(client);
      refetchProfile();
      return true;
    },
    /** Shows at once, and goes back to what it was when the server refuses. */
    async update({ name: newName, privacyStatus }: NamedList) {
      const variables = { id, name: newName, privacyStatus };
      const isUpdated = await run(ProductListSettingsUpdateMutationDocument, variables, "Update", {
        productListSettingsUpdate: {
          __typename: "ProductListSettingsUpdatePayload",
          productList: { __typename: "ProductList", publicId, ...variables },
          userErrors: [],
        },
      });
      if (!isUpdated) return false;
      if (privacyStatus !== list.privacyStatus) {
        reports.reportProductListPrivacyUpdate({ listId: id, listName: newName, newStatus: privacyStatus });
        const { PUBLIC } = ProductListPrivacyStatusEnum;
        showInfo(t(`ProductLists.PrivacyToast.${privacyStatus === PUBLIC ? "Public" : "Private"}`));
      }
      void refetchUserLists(client);
      refetchProfile();
      return true;
    },
    async leave() {
      if (!publicId || !(await run(ProductListLeaveDocument, { publicId }, "Leave"))) return false;
      showInfo(t("ProductLists.LeaveListSheet.SuccessToast", { collectionName: listName }));
      hasLeft(userPublicId.peek());
      void refetchUserLists(client);
      return true;
    },
    async removeCollaborator(whose: string, collaboratorName: string, removeItems: boolean) {
      if (!publicId) return false;
      const variables = { publicId, userPublicId: whose, removeItems };
      if (!(await run(ProductListCollaboratorRemoveDocument, variables, "RemoveCollaborator"))) return false;
      const names = { collaboratorName, collectionName: listName };
      showInfo(t("ProductLists.RemoveCollaboratorSheet.SuccessToast", names));
      hasLeft(whose);
      refetchLists(client, { listId: id });
      return true;
    },
    async removeAllCollaborators() {
      if (!publicId) return false;
      if (!(await run(ProductListRemoveAllCollaboratorsDocument, { publicId }, "RemoveAllCollaborators")))
        return false;
      showInfo(t("ProductLists.RemoveAllCollaboratorsSheet.SuccessToast", { collectionName: listName }));
      refetchLists(client, { listId: id });
      return true;
    },
    async resetInviteLink() {
      try {
        const { data } = await client.mutate({
          mutation: ProductListRegenerateInviteTokenDocument,
          variables: { id },
        });
        reports.reportResetInviteLink({ listId: id, listName });
        const payload = data?.productListRegenerateInviteToken;
        if (!payload || payload.userErrors.length) throw new Error(payload?.userErrors[0]?.message);
        showInfo({ text: t("ProductLists.ResetInviteSheet.ResetTokenSuccess"), duration: TOAST_DURATION });
      } catch {
        showError({ text: t("ProductLists.ResetInviteSheet.ResetTokenError"), duration: TOAST_DURATION });
      }
    },
    /** Lets the user send others the link that makes them members. */
    async invite() {
      if (!publicId) return false;
      try {
        const { data } = await client.query({
          query: ProductListInviteUrlDocument,
          variables: { publicId },
          fetchPolicy: "network-only",
        });
        const url = data?.productList?.inviteUrl;
        if (!url) throw new Error("The list has no invitation");
        openShareSheet(url);
        return true;
      } catch {
        showError(t("ProductLists.Errors.Invite"));
        return false;
      }
    },
  })).send;
}

export type ListActions = ReturnType<typeof useListActions>;
