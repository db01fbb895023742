import { NetworkStatus } from "@apollo/client";
import type { ReactElement } from "react";
import { ProductGridPlaceholder } from "@/features/feed/placeholders/ProductGridPlaceholder";
import { useProductSearch } from "@/features/store/search/productSearch";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";

/** While the search around it has no products to show. */
export function InPlaceOfProducts({ whenNothingFound }: { whenNothingFound: ReactElement }) {
  const { results, networkStatus, refetch } = useProductSearch();
  if (results) return whenNothingFound;
  const isUnderWay = networkStatus !== undefined && networkStatus < NetworkStatus.ready;
  return isUnderWay ? <ProductGridPlaceholder /> : <QueryErrorView refetch={refetch} />;
}
