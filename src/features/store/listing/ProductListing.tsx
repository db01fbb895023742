import { useMemo, useState } from "react";
import { t } from "@/core/i18n/translator";
import { ProductGridPlaceholder } from "@/features/feed/placeholders/ProductGridPlaceholder";
import { CategoryTabBar } from "@/features/store/category-tabs/CategoryTabBar";
import { FiltersBar } from "@/features/store/filters/FiltersBar";
import { type MessageFormat, MessageFormatter } from "@/features/store/results/messageFormats";
import { ProductSearchResults } from "@/features/store/results/ProductSearchResults";
import { SearchResultsCount } from "@/features/store/results/SearchResultsCount";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { RezeTypeaheadWithSearchBar } from "@/features/store/search/RezeTypeaheadWithSearchBar";
import { Box } from "@/shared/components/box/Box";
import { ListingHeader } from "./ListingHeader";
import { NoSearchResults } from "./NoSearchResults";
import { StoreOffers } from "./StoreOffers";
import { useOffersAbove } from "./useOffersAbove";

interface Props {
  rezeId: string;
  /** Of the store, once it is known. */
  rezeName?: string | null;
  /** The user types at once. */
  focusSearchInput?: boolean;
}

/** What the search around it finds in a store, with all that narrows it. */
export function ProductListing({ rezeId, rezeName, focusSearchInput = false }: Props) {
  const { onSearchBarTapped } = useProductSearchAnalytics();
  const { results, productFilters, selectedFilters } = useProductSearch();
  const { query } = selectedFilters;
  /** The tabs and filters are there, which would push the offers down. */
  const hasAnswered = !!results || productFilters.length > 0;
  const [isSearching, setIsSearching] = useState(focusSearchInput);
  const { offers, areReady } = useOffersAbove(rezeId);
  const counts = useMemo(() => new MessageFormatter(rezeName ? [countIn(rezeName)] : []), [rezeName]);
  return (
    <>
      <ListingHeader
        name={rezeName}
        onSearchPress={() => {
          onSearchBarTapped();
          setIsSearching(true);
        }}
      />
      <ProductSearchResults
        ListHeaderComponent={
          <Box paddingBottom="space-16">
            <CategoryTabBar />
            <FiltersBar />
            <SearchResultsCount formatter={counts} />
            {offers && hasAnswered && <StoreOffers rezeId={rezeId} {...offers} />}
          </Box>
        }
        ListEmptyComponent={<NoSearchResults />}
        placeholder={areReady ? undefined : <ProductGridPlaceholder />}
      />
      {isSearching && (
        <RezeTypeaheadWithSearchBar
          rezeId={rezeId}
          rezeName={rezeName}
          initialQuery={query}
          onClose={() => setIsSearching(false)}
        />
      )}
    </>
  );
}

const countIn = (storeName: string): MessageFormat => ({
  isSatisfied: () => true,
  getMessage: (_, __, count) =>
    t("Store.ProductListing.ProductCount", { count, totalCount: count, storeName }),
});
