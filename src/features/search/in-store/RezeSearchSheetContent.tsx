import { ScrollView } from "react-native";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { SearchPredictionItem } from "../typeahead/SearchPredictionItem";
import { RezeTypeaheadDocument } from "./rezeTypeahead.generated";

interface Props {
  rezeId: string;
  /** What the user has typed. */
  searchQuery: string;
  onTermPress: (term: string) => void;
}

const MOST_TERMS = 12;

/** What the typed text may mean in one store. TODO(search): its past searches, products and collections. */
export function RezeSearchSheetContent({ rezeId, searchQuery, onTermPress }: Props) {
  const { tabBarHeight } = useBottomTabBarContext();
  const typeahead = useQuerySignal(RezeTypeaheadDocument, {
    variables: { brokerId: rezeId, query: searchQuery, first: MOST_TERMS },
    fetchPolicy: "cache-and-network",
    // The typed text can be searched for without them.
    useDefaultErrorHandling: false,
  });
  // The last ones stay while the next are on their way.
  const shown = useDataOnError(typeahead.data.value, typeahead.error.value);
  const terms = (shown?.rezeTypeahead?.nodes ?? []).flatMap((node) =>
    node.__typename === "ProductSearchModuleSearchTermList"
      ? (node.items ?? []).flatMap((item) => (item.__typename === "SearchTerm" ? (item.term ?? []) : []))
      : [],
  );
  return (
    <ScrollView
      testID="contextual-search-reze-sheet-content"
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom: tabBarHeight, gap: 8 }}
    >
      {terms.map((term, index) => (
        <SearchPredictionItem
          key={term}
          item={term}
          query={searchQuery}
          index={index}
          onTap={({ query }) => onTermPress(query)}
        />
      ))}
    </ScrollView>
  );
}
