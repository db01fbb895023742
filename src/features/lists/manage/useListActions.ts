import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { ProductListPrivacyStatusEnum } from "@app/schema";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { openShareSheet } from "@/features/feed/actions/openShareSheet";
import type { NamedList } from "@/features/lists/create/ProductListNameSheet";
import type { ProductList } from "@/features/lists/list/useFetchProductList";
import { productListVariables } from "@/features/lists/listQueries";
import { ProductListQueryDocument } from "@/features/lists/productLists.generated";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { refetchLists, refetchUserLists } from "@/features/lists/saving/refetches";
import { makeChange } from "@/network/changes/makeChange";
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
    /** How the list looks when the server has done it. */
    isDone: (list: ProductList | null | undefined) => boolean,
    optimisticResponse?: object,
  ) {
    try {
      const isAccepted = await makeChange(client, {
        async send() {
          const { data } = await client.mutate({ mutation, variables, optimisticResponse } as Parameters<
            typeof client.mutate
          >[0]);
          const [payload] = Object.values((data ?? {}) as Record<string, { userErrors?: unknown[] } | null>);
          return !!payload && !payload.userErrors?.length;
        },
        // More products may be shown than this brings.
        question: {
          query: ProductListQueryDocument,
          variables: productListVariables({ listId: id }),
          fetchPolicy: "no-cache",
        },
        find: ({ productList }) => isDone(productList) || undefined,
        onLate: () => refetchLists(client, { listId: id }),
      });
      if (isAccepted) return true;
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
      if (!(await run(ProductListRemoveMutationDocument, { id }, "Remove", (now) => !now))) return false;
      reports.reportProductListDelete({ listId: id, listName });
      void refetchUserLists(client);
      refetchProfile();
      return true;
    },
    /** Shows at once, and goes back to what it was when the server refuses. */
    async update({ name: newName, privacyStatus }: NamedList) {
      const variables = { id, name: newName, privacyStatus };
      const isUpdated = await run(
        ProductListSettingsUpdateMutationDocument,
        variables,
        "Update",
        (now) => now?.name === newName && now.privacyStatus === privacyStatus,
        {
          productListSettingsUpdate: {
            __typename: "ProductListSettingsUpdatePayload",
            productList: { __typename: "ProductList", publicId, ...variables },
            userErrors: [],
          },
        },
      );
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
      if (!publicId) return false;
      if (!(await run(ProductListLeaveDocument, { publicId }, "Leave", (now) => !now?.editableByMe)))
        return false;
      showInfo(t("ProductLists.LeaveListSheet.SuccessToast", { collectionName: listName }));
      hasLeft(userPublicId.peek());
      void refetchUserLists(client);
      return true;
    },
    async removeCollaborator(whose: string, collaboratorName: string, removeItems: boolean) {
      if (!publicId) return false;
      const variables = { publicId, userPublicId: whose, removeItems };
      const isRemoved = await run(
        ProductListCollaboratorRemoveDocument,
        variables,
        "RemoveCollaborator",
        (now) => !!now?.members?.nodes.every(({ userProfile }) => userProfile?.id !== whose),
      );
      if (!isRemoved) return false;
      const names = { collaboratorName, collectionName: listName };
      showInfo(t("ProductLists.RemoveCollaboratorSheet.SuccessToast", names));
      hasLeft(whose);
      refetchLists(client, { listId: id });
      return true;
    },
    async removeAllCollaborators() {
      if (!publicId) return false;
      const areRemoved = await run(
        ProductListRemoveAllCollaboratorsDocument,
        { publicId },
        "RemoveAllCollaborators",
        (now) => now?.members?.nodes.length === 1,
      );
      if (!areRemoved) return false;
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
