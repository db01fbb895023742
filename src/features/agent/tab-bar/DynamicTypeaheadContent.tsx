import type { SearchTargetType } from "@/core/currentPage/context";
import { OrdersSearchSheetContent } from "@/features/orders/search/OrdersSearchSheetContent";
import { RezeSearchSheetContent } from "@/features/search/in-store/RezeSearchSheetContent";
import { SearchTypeaheadContainer } from "@/features/search/typeahead/SearchTypeaheadContainer";
import type { TypeaheadProps } from "@/features/search/typeahead/useTypeaheadActions";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { useAgent } from "@/shop/agent/agentContext";
import { GlobalTypeaheadFeedSheetContent } from "./GlobalTypeaheadFeedSheetContent";

interface Props extends TypeaheadProps {
  searchTargetType?: SearchTargetType;
}

/** What helps while the user types, on the page in front. */
export function DynamicTypeaheadContent({ searchTargetType, ...typeahead }: Props) {
  const { rezeContextItem, pageContextItem } = useAgent();
  const isNativeAgentEnabled = useNativeAgent();
  const { searchQuery, onSearch, onDone } = typeahead;

  if (searchTargetType === "reze_search" && rezeContextItem.value) {
    return (
      <Box
        flex={1}
        paddingTop="space-12"
        paddingBottom="space-36"
        testID="reze-search-sheet-content-container"
      >
        <RezeSearchSheetContent
          rezeId={rezeContextItem.value.rezeId}
          searchQuery={searchQuery}
          onSearch={onSearch}
          onDone={onDone}
        />
      </Box>
    );
  }
  if (pageContextItem.value) return <OrdersSearchSheetContent searchQuery={searchQuery} />;
  if (isNativeAgentEnabled) return <GlobalTypeaheadFeedSheetContent searchQuery={searchQuery} />;
  return <SearchTypeaheadContainer {...typeahead} suppressKeyboardDismiss />;
}
