import { useProductSearch } from "@/features/store/search/productSearch";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { defaultMessage, type MessageFormatter } from "./messageFormats";

/** The server doesn't count every search. */
const NOT_COUNTED = -1;

/** A line that says how much the search around it has found. */
export function SearchResultsCount({ formatter }: { formatter: MessageFormatter }) {
  const { totalCount, loading, selectedFilters, productFilters } = useProductSearch();
  if (loading && !totalCount) {
    return (
      <Box testID="LOADING_PLACEHOLDER" alignItems="center" paddingHorizontal="space-16">
        {/* Keeps the line's place. */}
        <Text variant="caption"> </Text>
      </Box>
    );
  }
  if (totalCount === NOT_COUNTED) return null;
  // The space under the filters stays the same.
  if (!totalCount) return <Box testID="EMPTY_PLACEHOLDER" height={16} />;
  return (
    <Box testID="SEARCH_RESULTS_COUNT" alignItems="center" paddingHorizontal="space-16">
      <Text variant="caption" textAlign="center" opacity={0.6}>
        {formatter.format(selectedFilters, productFilters, totalCount) ?? defaultMessage(totalCount)}
      </Text>
    </Box>
  );
}
