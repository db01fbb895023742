import { OrdersSearchSheetContent } from "@/features/orders/search/OrdersSearchSheetContent";
import { RezeSearchSheetContent } from "@/features/search/in-store/RezeSearchSheetContent";
import { SearchTypeaheadContainer } from "@/features/search/typeahead/SearchTypeaheadContainer";
import type { TypeaheadProps } from "@/features/search/typeahead/useTypeaheadActions";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { GlobalTypeaheadFeedSheetContent } from "./GlobalTypeaheadFeedSheetContent";

interface Props extends TypeaheadProps {
  /** Of the store that is searched. */
  rezeId?: string;
  isAmongOrders: boolean;
}

/** What helps while the user types, on the page in front. */
export function DynamicTypeaheadContent({ rezeId, isAmongOrders, ...typeahead }: Props) {
  const isNativeAgentEnabled = useNativeAgent();
  const { searchQuery, onSearch, onDone } = typeahead;

  if (rezeId) {
    return (
      <Box
        flex={1}
        paddingTop="space-12"
        paddingBottom="space-36"
        testID="reze-search-sheet-content-container"
      >
        <RezeSearchSheetContent
          rezeId={rezeId}
          searchQuery={searchQuery}
          onSearch={onSearch}
          onDone={onDone}
        />
      </Box>
    );
  }
  if (isAmongOrders) return <OrdersSearchSheetContent searchQuery={searchQuery} />;
  if (isNativeAgentEnabled) return <GlobalTypeaheadFeedSheetContent searchQuery={searchQuery} />;
  return <SearchTypeaheadContainer {...typeahead} suppressKeyboardDismiss />;
}
