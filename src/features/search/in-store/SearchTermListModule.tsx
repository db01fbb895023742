import { EntityType, type PageType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { VStack } from "@/shared/components/layout/Stack";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useModularSearch } from "../modular/modularSearch";
import { useModularSearchAnalytics } from "../modular/searchAnalytics";
import type { SearchModule, TermListItem } from "../modular/searchModules";
import { RemovableRow } from "../typeahead/RemovableRow";
import { type StoreTypeahead, useStoreTypeahead } from "./storeTypeahead";
import { TypeaheadLineItem } from "./TypeaheadLineItem";
import { useRezeRecentSearches } from "./useRezeRecentSearches";

interface Props {
  module: SearchModule<"SearchTermList">;
  /** The page that the results are on. */
  pageType: PageType;
}

/** What a store has for the typed text, line by line. Outside of a store's search there is none. */
export function SearchTermListModule(props: Props) {
  const typeahead = useStoreTypeahead();
  return typeahead ? <SearchTermList {...props} {...typeahead} /> : null;
}

function SearchTermList({ module, pageType, rezeId, onSearch, onDone }: Props & StoreTypeahead) {
  const { title, isRecentSearches, items, moduleId, ordinalPosition } = module;
  const { query = "" } = useModularSearch().selectedFilters;
  const { eventLogger } = useModularSearchAnalytics();
  const navigation = useTovoNavigation();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { rezeRecentSearches = [], removeRecentRezeSearch } = useRezeRecentSearches({ rezeId });

  const lines: readonly TermListItem[] = isRecentSearches
    ? rezeRecentSearches.map((term) => ({ type: "term", id: term, term }))
    : items;
  if (!lines.length) return null;

  const open = (item: TermListItem, yPos: number) => {
    const { type, id } = item;
    eventLogger.onEntityTapped({
      moduleId,
      entityId: type === "term" ? item.term : id,
      entityType: entityTypes[type],
      position: { ordinal: ordinalPosition, xPos: 0, yPos },
    });
    if (type === "term") {
      onSearch(item.term);
      return;
    }
    onDone();
    if (type === "collection") navigation.push("Store.Collection.Details", { rezeId, collectionId: id });
    else navigateToProductPage({ ...productPageOf(item.product), referralPageType: pageType });
  };

  return (
    <ScreenWidthContainer>
      <VStack gap="space-12" testID="SEARCH_TERM_LIST">
        {!!title && (
          <Text variant="subtitle" accessibilityRole="header" marginHorizontal="screen-margin">
            {title}
          </Text>
        )}
        {lines.map((item, index) => {
          const line = (
            <TypeaheadLineItem
              key={item.id}
              item={item}
              // All of a past search was typed.
              typed={isRecentSearches && item.type === "term" ? item.term : query}
              index={index}
              onPress={() => open(item, index)}
            />
          );
          return isRecentSearches && item.type === "term" ? (
            <RemovableRow
              key={item.id}
              accessibilityLabel={t("DiscoverySearch.Recent.RemoveA11yLabel", { search: item.term })}
              onRemove={() => removeRecentRezeSearch(item.term)}
            >
              {line}
            </RemovableRow>
          ) : (
            line
          );
        })}
      </VStack>
    </ScreenWidthContainer>
  );
}

const entityTypes = {
  term: EntityType.RezeSearchTerm,
  collection: EntityType.Collection,
  product: EntityType.Product,
} as const;
