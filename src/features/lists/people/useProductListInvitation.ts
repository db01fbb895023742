import { useApolloClient } from "@apollo/client/react";
import { ProductListJoinUserErrorErrorCode as Refusal } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { listNameOf } from "@/features/lists/covers/listNameOf";
import { productImagesFrom } from "@/features/lists/covers/productImagesFrom";
import { productListVariables } from "@/features/lists/listQueries";
import { ProductListQueryDocument } from "@/features/lists/productLists.generated";
import { refetchUserLists } from "@/features/lists/saving/refetches";
import { makeChange } from "@/network/changes/makeChange";
import { useQuery } from "@/network/hooks/useQuery";
import {
  ProductListInvitationDocument,
  ProductListJoinDocument,
  type ProductListJoinMutation,
} from "./invitation.generated";

export interface Invitation {
  publicId: string;
  /** What the owner's link carries. A reset of the link ends it. */
  token: string;
}

const refusals: { readonly [code: string]: string } = {
  [Refusal.CANNOT_JOIN_OWNED_PRODUCT_LIST]: "Owned",
  [Refusal.COLLABORATOR_SIZE_LIMIT_ERROR]: "Full",
  [Refusal.INVALID_INVITE_TOKEN_ERROR]: "Over",
  [Refusal.PRODUCT_LIST_NOT_FOUND]: "Over",
  [Refusal.UNAUTHORIZED]: "NotAllowed",
};

const joined: NonNullable<ProductListJoinMutation["productListJoin"]> = {
  __typename: "ProductListPayload",
  userErrors: [],
};

/** The list that a friend's link leads to, and the way into it. */
export function useProductListInvitation(invitation: Invitation) {
  const client = useApolloClient();
  const { data, error, refetch } = useQuery(ProductListInvitationDocument, {
    variables: invitation,
    // The link may have been reset since.
    fetchPolicy: "network-only",
    useDefaultErrorHandling: false,
  });
  const [isJoining, setJoining] = useState(false);
  const [joinError, setJoinError] = useState<string>();
  const productList = data?.productListInvitation;
  const inviterName = productList?.members?.nodes[0]?.userProfile?.displayName;

  const { send } = useActions(() => ({
    /** Answers whether the user is a member now. */
    async acceptInvite() {
      if (isJoining) return false;
      setJoining(true);
      setJoinError(undefined);
      const refusal = await join();
      setJoining(false);
      if (refusal) setJoinError(t(`ProductLists.InviteScreen.Errors.${refusal}`));
      else void refetchUserLists(client);
      return !refusal;
    },
    refetch: () => void refetch().catch(() => undefined),
  }));

  async function join() {
    try {
      const payload = await makeChange(client, {
        async send() {
          const { data } = await client.mutate({ mutation: ProductListJoinDocument, variables: invitation });
          return data?.productListJoin;
        },
        question: {
          query: ProductListQueryDocument,
          variables: productListVariables({ publicListId: invitation.publicId }),
        },
        find: ({ productList }) => (productList?.editableByMe ? joined : undefined),
        onLate: () => void refetchUserLists(client),
      });
      const [userError] = payload?.userErrors ?? [];
      if (payload && !userError) return undefined;
      return refusals[userError?.code ?? ""] ?? "Failed";
    } catch {
      return "Failed";
    }
  }

  return {
    productList,
    isLoading: !data && !error,
    error,
    imageSources: productImagesFrom(productList?.listItems?.nodes).map((uri) => ({ uri })),
    title: t("ProductLists.InviteScreen.Title", { name: productList ? listNameOf(productList) : "" }),
    description: inviterName
      ? t("ProductLists.InviteScreen.DescriptionFrom", { inviterName })
      : t("ProductLists.InviteScreen.Description"),
    isJoining,
    joinError,
    ...send,
  };
}
