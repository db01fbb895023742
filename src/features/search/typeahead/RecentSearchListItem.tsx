import { t } from "@/core/i18n/translator";
import { RemovableRow } from "./RemovableRow";
import { SearchPredictionItem } from "./SearchPredictionItem";
import { SearchPredictionRezeItem } from "./SearchPredictionRezeItem";
import type { RecentSearch } from "./useRecentSearches";
import type { TypeaheadActions } from "./useTypeaheadActions";

interface Props {
  search: RecentSearch;
  index: number;
  actions: TypeaheadActions;
  onRemove: () => void;
}

/** A text that the user has searched for, or a store that they found. */
export function RecentSearchListItem({ search, index, actions, onRemove }: Props) {
  const choice = { source: "recent_searches", position: index } as const;
  const name = search.type === "query" ? search.query : search.reze.name;
  return (
    <RemovableRow
      accessibilityLabel={t("DiscoverySearch.Recent.RemoveA11yLabel", { search: name })}
      onRemove={onRemove}
    >
      {search.type === "query" ? (
        <SearchPredictionItem
          testID="RECENT_SEARCH_ITEM"
          item={search.query}
          query={search.query}
          index={index}
          onTap={() => actions.search(search.query, choice)}
        />
      ) : (
        <SearchPredictionRezeItem
          testID="RECENT_SEARCH_ITEM"
          reze={search.reze}
          index={index}
          onTap={() => actions.openStore(search.reze.id, choice)}
        />
      )}
    </RemovableRow>
  );
}
