import { ProductListPrivacyStatusEnum } from "@app/schema";
import type { ProductListQueryQueryVariables } from "./productLists.generated";

// A query finds what another one has cached only with the same sizes: take them from here.

/** The products and members of one list. */
export const ONE_LIST = { PAGE_SIZE: 20, COLLABORATORS_FETCH_SIZE: 12 };
/** The lists of a public profile, and the members of each. */
export const PROFILE_LISTS = { PAGE_SIZE: 10, COLLABORATORS_FETCH_SIZE: 4 };
export const RECOMMENDATIONS_FETCH_SIZE = 20;

export const PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES = {
  productListItemsLimit: 6,
  first: 10,
  membersFirst: 4,
  includeMembers: true,
};

export const DEFAULT_PRIVACY_STATUS = ProductListPrivacyStatusEnum.PRIVATE;

export interface ListIds {
  /** Without any id it is the default list, which holds the favourites. */
  listId?: string;
  publicListId?: string;
}

export const productListVariables = ({ listId, publicListId }: ListIds): ProductListQueryQueryVariables => ({
  ...(listId ? { listId } : publicListId && { publicId: publicListId }),
  first: ONE_LIST.PAGE_SIZE,
  membersFirst: ONE_LIST.COLLABORATORS_FETCH_SIZE,
  includeMembers: true,
  recommendationsFirst: 0,
});
