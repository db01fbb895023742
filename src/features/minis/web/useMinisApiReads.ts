import type { FetchPolicy, OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { MiniProduct } from "@app/minis-platform";
import type { ProductSearchFilters, ProductSearchSortBy } from "@app/minis-schema";
import {
  MinisCuratedProductsDocument,
  MinisFollowedShopsDocument,
  MinisProductMediaDocument,
  MinisProductSearchDocument,
  MinisProductsDocument,
  MinisProductVariantsDocument,
  MinisRecentProductsDocument,
  MinisRecentShopsDocument,
  MinisSavedProductsDocument,
  MinisStoreDocument,
  mediaOf,
  useMinisApolloContext,
} from "@app/minis-sdk";
import {
  DATA_FETCHING_DEFAULT_FETCH_POLICY,
  type Paging,
  pageInfoOf,
  pagingOf,
} from "../actions/useAppDataReads";
import {
  transformBaseRezeFragmentToReze,
  transformMarketplaceProductsToProduct,
  transformMarketplaceShopsToShops,
} from "../transforms/marketplace";
import { firstGraphQLError } from "./firstGraphQLError";

interface OneRecord {
  id: string;
  fetchPolicy?: FetchPolicy;
}
type Sensitive = Paging & { includeSensitive?: boolean };
interface Curation extends Paging {
  handle: string;
  requiredTags?: string[];
  anyOfTags?: string[];
}
interface Search extends Sensitive {
  query?: string;
  filters?: ProductSearchFilters;
  sortBy?: ProductSearchSortBy;
}

const without = (isHidden: boolean, products: MiniProduct[]) =>
  isHidden ? products.filter(({ featuredImage }) => !featuredImage?.sensitive) : products;

/** What pages get of the minis API. The app asks it for them: they have no tokens. */
export function useMinisApiReads() {
  const client = useMinisApolloContext()?.minisApolloClient;

  async function read<Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables: NoInfer<Variables>,
    fetchPolicy: FetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
  ) {
    if (!client) throw new Error("minisApolloClient is not initialized");
    const { data } = await client
      .query<Data, OperationVariables>({ query, variables, fetchPolicy })
      .catch(firstGraphQLError);
    return data;
  }

  async function getProducts({ ids, fetchPolicy }: { ids: string[]; fetchPolicy?: FetchPolicy }) {
    const data = await read(MinisProductsDocument, { productIds: ids }, fetchPolicy);
    return { data: transformMarketplaceProductsToProduct(data?.nodes) };
  }

  async function getProduct({ id, fetchPolicy }: OneRecord) {
    const [product] = (await getProducts({ ids: [id], fetchPolicy })).data;
    if (!product) throw new Error("Product not found");
    return { data: product };
  }

  /** Only its store knows a product's pictures and variants. */
  async function detailsOf({ id, fetchPolicy, ...paging }: OneRecord & Paging) {
    const product = await getProduct({ id, fetchPolicy });
    return { productIds: [id], rezeId: product.data.reze.id, ...pagingOf(paging) };
  }

  return {
    getProducts,
    getProduct,
    async getProductMedia(asked: OneRecord & Paging) {
      const data = await read(MinisProductMediaDocument, await detailsOf(asked), asked.fetchPolicy);
      const product = data?.reze?.productsByIds[0];
      if (product?.id !== asked.id || !product.media) throw new Error("Product media not found");
      return { data: mediaOf(product.media.nodes), pageInfo: pageInfoOf(product.media) };
    },
    async getProductVariants(asked: OneRecord & Paging) {
      const data = await read(MinisProductVariantsDocument, await detailsOf(asked), asked.fetchPolicy);
      if (!data?.reze) throw new Error("Reze not found");
      const [product] = data.reze.productsByIds;
      if (!product) throw new Error("Product not found");
      return { data: product.variants.nodes, pageInfo: pageInfoOf(product.variants) };
    },

    async getCuratedProducts({ handle, requiredTags, anyOfTags, fetchPolicy, ...paging }: Curation) {
      const variables = { ...pagingOf(paging), handle, requiredTags, anyOfTags };
      const data = await read(MinisCuratedProductsDocument, variables, fetchPolicy);
      const items = data?.productCuration?.items;
      const products = items?.nodes.map(({ product }) => product);
      return { data: transformMarketplaceProductsToProduct(products), pageInfo: pageInfoOf(items) };
    },
    async getProductSearch({
      query,
      filters,
      sortBy,
      includeSensitive = false,
      fetchPolicy,
      ...paging
    }: Search = {}) {
      const variables = { ...pagingOf(paging), query, filters, sortBy };
      const found = (await read(MinisProductSearchDocument, variables, fetchPolicy))?.productSearch;
      const products = transformMarketplaceProductsToProduct(found?.nodes.map(({ product }) => product));
      return { data: without(!includeSensitive, products), pageInfo: pageInfoOf(found) };
    },
    async getRecentProducts({ includeSensitive = false, fetchPolicy, ...paging }: Sensitive = {}) {
      const data = await read(MinisRecentProductsDocument, pagingOf(paging), fetchPolicy);
      const recent = data?.currentUser?.recentlyViewedProducts;
      const products = transformMarketplaceProductsToProduct(recent?.nodes);
      return { data: without(!includeSensitive, products), pageInfo: pageInfoOf(recent) };
    },
    async getSavedProducts({ includeSensitive = false, fetchPolicy, ...paging }: Sensitive = {}) {
      const data = await read(MinisSavedProductsDocument, pagingOf(paging), fetchPolicy);
      const saved = data?.currentUser?.favoritedProducts;
      const products = transformMarketplaceProductsToProduct(saved?.nodes);
      return { data: without(!includeSensitive, products), pageInfo: pageInfoOf(saved) };
    },

    async getReze({ id, fetchPolicy }: OneRecord) {
      const reze = (await read(MinisStoreDocument, { id }, fetchPolicy))?.reze;
      if (!reze) throw new Error("Reze not found");
      return { data: transformBaseRezeFragmentToReze(reze) };
    },
    async getRecentShops({ fetchPolicy, ...paging }: Paging = {}) {
      const data = await read(MinisRecentShopsDocument, pagingOf(paging), fetchPolicy);
      const shops = data?.currentUser?.recentShops;
      return { data: transformMarketplaceShopsToShops(shops?.nodes), pageInfo: pageInfoOf(shops) };
    },
    async getFollowedShops({ fetchPolicy, ...paging }: Paging = {}) {
      const data = await read(MinisFollowedShopsDocument, pagingOf(paging), fetchPolicy);
      const shops = data?.currentUser?.followedShops;
      return { data: transformMarketplaceShopsToShops(shops?.nodes), pageInfo: pageInfoOf(shops) };
    },
  };
}
