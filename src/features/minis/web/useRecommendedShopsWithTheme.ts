import { useApolloClient } from "@apollo/client/react";
import {
  DATA_FETCHING_DEFAULT_FETCH_POLICY,
  type Paging,
  pageInfoOf,
  pagingOf,
} from "../actions/useAppDataReads";
import { transformToRezeV3 } from "../transforms/shops";
import { MinisRecommendedShopsWithThemeDocument } from "./recommendedShops.generated";

/** Pages get the look of each store as well. */
export function useRecommendedShopsWithTheme() {
  const client = useApolloClient();
  return async ({ fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY, ...paging }: Paging = {}) => {
    const query = MinisRecommendedShopsWithThemeDocument;
    const { data } = await client.query({ query, variables: pagingOf(paging), fetchPolicy });
    const shops = data?.recommendedShops;
    return { data: (shops?.nodes ?? []).map(transformToRezeV3), pageInfo: pageInfoOf(shops) };
  };
}
