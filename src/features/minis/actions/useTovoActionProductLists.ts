import { useApolloClient } from "@apollo/client/react";
import type { MiniProductList } from "@app/minis-platform";
import { ProductListPrivacyStatusEnum } from "@app/schema";
import { ProductListAddMutationDocument } from "@/features/lists/createList.generated";
import { ProductListRemoveMutationDocument } from "@/features/lists/manage/manageList.generated";
import { StorefrontProductVariantQueryDocument } from "@/features/lists/saving/favorites.generated";
import { refetchUserLists } from "@/features/lists/saving/refetches";
import {
  AddRemoveFavoriteError,
  useFavorites,
  VariantHasExistingFavoriteOperation,
} from "@/shop/lists/favorites";
import { transformToProduct } from "../transforms/products";
import { transformToProductVariant } from "../transforms/variants";
import { parseAndValidateGID } from "./globalIds";
import {
  MinisProductListDocument,
  type MinisProductListFragment,
  type MinisProductListItemsFragment,
  MinisProductListsDocument,
  ProductListRenameMutationDocument,
} from "./productLists.generated";
import { DATA_FETCHING_DEFAULT_PAGE_SIZE, type Paging, pageInfoOf } from "./useAppDataReads";
import { useBrokerId } from "./useBrokerId";

interface ListedVariant {
  rezeId: string;
  productVariantId: string;
}

type NewList = Pick<MiniProductList, "privacyStatus"> & { name: string; item?: ListedVariant };

/** The app and the mini itself change lists all the time. */
const LATEST = "network-only";
/** Of each list, when all are asked for. */
const FIRST_ITEMS = 6;

const listOf = ({ id, publicId, name, privacyStatus }: MinisProductListFragment) => ({
  id,
  publicId,
  name,
  privacyStatus: privacyStatus ?? undefined,
});

function madeList(list: MinisProductListFragment | null) {
  if (!list) throw new Error("The server answered no list");
  return listOf(list);
}

const itemsOf = (items: MinisProductListItemsFragment | null | undefined) =>
  (items?.nodes ?? []).flatMap(({ variant }) =>
    variant?.product
      ? { product: transformToProduct(variant.product), variant: transformToProductVariant(variant) }
      : [],
  );

/** The lists into which the user has saved products. The app shows at once what a mini changes there. */
export function useTovoActionProductLists() {
  const client = useApolloClient();
  const { addFavorite, removeFavorite } = useFavorites();
  const { brokerIdByRezeId } = useBrokerId();

  async function idsOf({ rezeId, productVariantId }: ListedVariant) {
    const variantId = parseAndValidateGID(productVariantId, "productVariantId").URI;
    return { variantId, brokerId: await brokerIdByRezeId(parseAndValidateGID(rezeId, "rezeId").modelId) };
  }

  async function changeItem(
    { id: listId, ...item }: ListedVariant & { id: string },
    change: typeof addFavorite,
  ) {
    const variables = await idsOf(item);
    const { data } = await client.query({ query: StorefrontProductVariantQueryDocument, variables });
    const productId = data?.storefrontProductVariant?.product?.id;
    if (!productId) throw new Error(`There is no product with the variant ${item.productVariantId}`);
    const answer = await change({ ...variables, productId, listId });
    if (answer === AddRemoveFavoriteError || answer === VariantHasExistingFavoriteOperation) {
      throw new Error("The list was not changed");
    }
  }

  /** After a change of a whole list. */
  function accept<Payload extends { userErrors: readonly { message: string | null }[] }>(
    payload: Payload | null | undefined,
  ) {
    if (!payload) throw new Error("The server didn't answer");
    if (payload.userErrors[0]) throw new Error(payload.userErrors[0].message ?? "The server refused");
    void refetchUserLists(client);
    return payload;
  }

  return {
    async getProductLists({
      first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
      after,
      fetchPolicy = LATEST,
    }: Paging = {}) {
      const { data } = await client.query({
        query: MinisProductListsDocument,
        variables: { first, after, itemsFirst: FIRST_ITEMS },
        fetchPolicy,
      });
      const lists = data?.productLists;
      return {
        data: (lists?.nodes ?? []).map((list) => ({ ...listOf(list), items: itemsOf(list.listItems) })),
        pageInfo: pageInfoOf(lists),
      };
    },
    async getProductList({
      id,
      first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
      after,
      fetchPolicy = LATEST,
    }: Paging & { id: string }) {
      const { data } = await client.query({
        query: MinisProductListDocument,
        variables: { id, first, after },
        fetchPolicy,
      });
      const list = data?.productList;
      return {
        data: list ? { ...listOf(list), items: itemsOf(list.listItems) } : null,
        pageInfo: pageInfoOf(list?.listItems),
      };
    },

    async addProductList({ name, item, privacyStatus }: NewList) {
      const { variantId, brokerId } = item ? await idsOf(item) : {};
      const { data } = await client.mutate({
        mutation: ProductListAddMutationDocument,
        variables: {
          name,
          item: variantId && brokerId ? { variantId, rezeId: brokerId } : undefined,
          privacyStatus: privacyStatus && ProductListPrivacyStatusEnum[privacyStatus],
        },
      });
      return madeList(accept(data?.productListAdd).productList);
    },
    async removeProductList({ id }: { id: string }) {
      const { data } = await client.mutate({
        mutation: ProductListRemoveMutationDocument,
        variables: { id },
      });
      accept(data?.productListRemove);
    },
    async renameProductList({ id, name }: { id: string; name: string }) {
      const variables = { id, name };
      const { data } = await client.mutate({ mutation: ProductListRenameMutationDocument, variables });
      return madeList(accept(data?.productListRename).productList);
    },

    addProductListItem: (item: ListedVariant & { id: string }) => changeItem(item, addFavorite),
    removeProductListItem: (item: ListedVariant & { id: string }) => changeItem(item, removeFavorite),
  };
}
