import type { FetchPolicy, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import type { MiniBuyerAttributes, MiniPageInfo, MiniUser } from "@app/minis-platform";
import { GenderPreferenceValuesEnum, StoreSearchKind } from "@app/schema";
import { transformToOrder } from "../transforms/orders";
import { transformToProduct } from "../transforms/products";
import { transformToReze } from "../transforms/shops";
import { parseAndValidateGID } from "./globalIds";
import {
  BuyerAttributesQueryDocument,
  CurrentUserProfileDocument,
  MinisOrdersDocument,
  MinisPopularProductsDocument,
  MinisRecommendedProductsDocument,
  MinisRecommendedShopsDocument,
  MinisRezeProductSearchDocument,
} from "./reads.generated";
import { useBrokerId } from "./useBrokerId";

export const DATA_FETCHING_DEFAULT_PAGE_SIZE = 20;
export const DATA_FETCHING_DEFAULT_FETCH_POLICY = "cache-first";

interface Fetching {
  fetchPolicy?: FetchPolicy;
}
export interface Paging extends Fetching {
  first?: number;
  after?: string | null;
}

interface Connection<Node> {
  nodes: readonly Node[];
  pageInfo: { hasNextPage: boolean; endCursor: string | null } | null;
}

export const pageInfoOf = (connection: Connection<unknown> | null | undefined): MiniPageInfo => ({
  hasNextPage: connection?.pageInfo?.hasNextPage ?? false,
  endCursor: connection?.pageInfo?.endCursor ?? null,
});

const pageOf = <Node, Record>(
  connection: Connection<Node> | null | undefined,
  transform: (node: Node) => Record,
) => ({ data: (connection?.nodes ?? []).map(transform), pageInfo: pageInfoOf(connection) });

export const pagingOf = ({ first = DATA_FETCHING_DEFAULT_PAGE_SIZE, after }: Paging) => ({ first, after });

const genders: ReadonlySet<unknown> = new Set(Object.values(GenderPreferenceValuesEnum));

/** What the app's own server tells minis of the user, and what it would show them. */
export function useAppDataReads() {
  const client = useApolloClient();
  const { brokerIdByRezeId } = useBrokerId();

  async function read<Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    fetchPolicy?: FetchPolicy,
  ) {
    const { data } = await client.query<Data, OperationVariables>({
      query,
      variables,
      fetchPolicy: fetchPolicy || DATA_FETCHING_DEFAULT_FETCH_POLICY,
    });
    return data;
  }

  return {
    async getRecommendedProducts({ fetchPolicy, ...paging }: Paging = {}) {
      const data = await read(MinisRecommendedProductsDocument, pagingOf(paging), fetchPolicy);
      return pageOf(data?.recommendedProducts, transformToProduct);
    },
    async getPopularProducts({ fetchPolicy, ...paging }: Paging = {}) {
      const data = await read(MinisPopularProductsDocument, pagingOf(paging), fetchPolicy);
      return pageOf(data?.popularProducts, transformToProduct);
    },
    async getRecommendedShops({ fetchPolicy, ...paging }: Paging = {}) {
      const data = await read(MinisRecommendedShopsDocument, pagingOf(paging), fetchPolicy);
      return pageOf(data?.recommendedShops, transformToReze);
    },
    async searchProductsByReze({
      rezeId,
      query,
      fetchPolicy,
      ...paging
    }: Paging & { rezeId: string; query?: string }) {
      const brokerId = await brokerIdByRezeId(parseAndValidateGID(rezeId, "rezeId").modelId);
      const searchKind = StoreSearchKind.PRODUCT_LIST_PAGE_SEARCH;
      const variables = { ...pagingOf(paging), brokerId, query, searchKind };
      const data = await read(MinisRezeProductSearchDocument, variables, fetchPolicy);
      return pageOf(data?.rezeProductSearch, transformToProduct);
    },

    /** Asked for anew by default: the newest can be a minute old. What came in by other ways stays with the app. */
    async getOrders({ fetchPolicy = "network-only", ...paging }: Paging = {}) {
      const data = await read(MinisOrdersDocument, pagingOf(paging), fetchPolicy);
      const orders = (data?.ordersList?.nodes ?? []).flatMap((node) =>
        node?.__typename === "Order" && node.isCorvaneOrder ? transformToOrder(node) : [],
      );
      return { data: orders, pageInfo: pageInfoOf(data?.ordersList) };
    },

    async getBuyerAttributes({ fetchPolicy }: Fetching = {}): Promise<{ data: MiniBuyerAttributes }> {
      const data = await read(BuyerAttributesQueryDocument, {}, fetchPolicy);
      const { genderAffinity, categoryAffinities = [] } = data?.buyerAttributes ?? {};
      return {
        data: {
          // The server can know more of them than minis do.
          ...(genderAffinity && genders.has(genderAffinity) && { genderAffinity }),
          categoryAffinities: categoryAffinities.map(({ id, name, ancestors }) => ({
            id,
            name,
            ancestors: ancestors?.map((ancestor) => ({ id: ancestor.id, name: ancestor.name })),
          })),
        },
      };
    },

    async getCurrentUser({ fetchPolicy }: Fetching = {}): Promise<{ data: MiniUser }> {
      const data = await read(CurrentUserProfileDocument, {}, fetchPolicy);
      const { displayName, avatar } = data?.currentUser ?? {};
      const url = avatar?.image?.url;
      return { data: { displayName, avatarImage: url ? { url } : undefined } };
    },
  };
}
