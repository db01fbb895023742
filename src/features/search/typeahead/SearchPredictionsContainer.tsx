import { type ReactNode, useEffect, useRef } from "react";
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from "react-native";
import { t } from "@/core/i18n/translator";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { WemboButton } from "../bars/WemboButton";
import { SearchPredictionItem } from "./SearchPredictionItem";
import { SearchPredictionOrderItem } from "./SearchPredictionOrderItem";
import { SearchPredictionRezeItem } from "./SearchPredictionRezeItem";
import { SearchPredictionsListFooter } from "./SearchPredictionsListFooter";
import { SearchPredictionsPlaceholder } from "./SearchPredictionsPlaceholder";
import { SegmentedTabBar } from "./SegmentedTabBar";
import { toPredictionRecords } from "./suggestionRecords";
import { type PredictionFragment, SearchQueryPredictionsDocument } from "./suggestions.generated";
import { TabPages } from "./TabPages";
import { TypeaheadRow, TypeaheadTitle } from "./TypeaheadRow";
import type { TypeaheadActions } from "./useTypeaheadActions";

export type SearchTypeaheadTabValue = "all" | "orders" | "shops";

interface Props extends Pick<ScrollViewProps, "keyboardDismissMode"> {
  query: string;
  /** Only stores and products with an offer count. */
  isAmongOffers: boolean;
  actions: TypeaheadActions;
  selectedTab: SearchTypeaheadTabValue;
  onTabSelected: (tab: SearchTypeaheadTabValue) => void;
}

const MOST = 20;

/** What the typed text may mean. */
export function SearchPredictionsContainer({
  query,
  isAmongOffers,
  actions,
  selectedTab,
  onTabSelected,
  keyboardDismissMode,
}: Props) {
  const answer = useQuerySignal(SearchQueryPredictionsDocument, {
    variables: { query, first: MOST },
    fetchPolicy: "cache-and-network",
    // The typed text can be searched for without them.
    useDefaultErrorHandling: false,
  });
  const error = answer.error.value;
  // The last ones stay while the next are on their way.
  const predictions = useDataOnError(answer.data.value, error)?.searchQueryPredictions;
  const list = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (!predictions) return;
    actions.reportShown(toPredictionRecords(predictions.nodes));
    list.current?.scrollTo({ y: 0, animated: false });
  }, [predictions, actions]);

  const { nodes = [], orders = [], shops = [] } = predictions ?? {};
  const tabs = [
    { value: "all", title: t("DiscoverySearch.Predictions.TabAll") },
    // What was bought has no offer any more.
    ...(isAmongOffers
      ? []
      : [{ value: "orders", title: t("DiscoverySearch.Predictions.TabOrders") } as const]),
    { value: "shops", title: t("DiscoverySearch.Predictions.TabShops") },
  ] as const;
  const rows = (found: readonly PredictionFragment[], textWithout: string) =>
    found.length ? (
      found.map((prediction, index) => (
        <Prediction
          // A row stays in its place and changes what it says, so that nothing flickers while the user types.
          // biome-ignore lint/suspicious/noArrayIndexKey: the place is what lasts.
          key={`${prediction.__typename} ${index}`}
          prediction={prediction}
          query={query}
          index={index}
          actions={actions}
        />
      ))
    ) : (
      <NothingFound>{textWithout}</NothingFound>
    );

  return (
    <VStack flex={1} gap="space-16" paddingTop="space-4">
      <SegmentedTabBar tabs={tabs} selectedValue={selectedTab} onSelect={onTabSelected} />
      {predictions === undefined && !error ? (
        <VStack gap="space-12">
          {selectedTab === "all" && <Title />}
          <SearchPredictionsPlaceholder />
        </VStack>
      ) : (
        <TabPages
          values={tabs.map(({ value }) => value)}
          selectedValue={selectedTab}
          onSelect={onTabSelected}
          renderPage={(tab) => (
            <ScrollView
              ref={tab === selectedTab ? list : undefined}
              testID={tab === selectedTab ? "typeahead-predictions" : undefined}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode={keyboardDismissMode}
            >
              <VStack gap="space-12">
                {tab === "all" && (
                  <>
                    {nodes.length > 0 && <Title />}
                    {rows(nodes, t("DiscoverySearch.Predictions.TitleEmptyResults", { query }))}
                    {!isAmongOffers && (
                      <WemboButton variant="search-row" searchPrompt={query} onPress={actions.askAssistant} />
                    )}
                  </>
                )}
                {tab === "orders" && (
                  <>
                    {rows(orders, t("Home.Search.NoResults", { word: query }))}
                    <TypeaheadRow
                      icon={{ name: "shipment", size: "l", color: "text" }}
                      iconBox={{ borderRadius: "radius-max", backgroundColor: "bg-fill-secondary" }}
                      onPress={actions.searchOrders}
                    >
                      <TypeaheadTitle>
                        {t("DiscoverySearch.Predictions.OrderHistorySearch", { query })}
                      </TypeaheadTitle>
                    </TypeaheadRow>
                  </>
                )}
                {tab === "shops" && rows(shops, t("DiscoverySearch.Predictions.NoShops", { query }))}
              </VStack>
              <SearchPredictionsListFooter />
            </ScrollView>
          )}
        />
      )}
    </VStack>
  );
}

const Title = () => (
  <Text variant="subtitle" accessibilityRole="header" marginHorizontal="screen-margin">
    {t("DiscoverySearch.Predictions.Title")}
  </Text>
);

interface PredictionProps {
  prediction: PredictionFragment;
  query: string;
  index: number;
  actions: TypeaheadActions;
}

function Prediction({ prediction, query, index, actions }: PredictionProps) {
  const choice = { source: "predictions", position: index } as const;
  switch (prediction.__typename) {
    case "SearchQueryPredictionReze": {
      const { reze } = prediction;
      return (
        reze && (
          <SearchPredictionRezeItem
            reze={reze}
            index={index}
            onTap={() => actions.openStore(reze.id, choice)}
          />
        )
      );
    }
    case "SearchQueryPredictionOrder": {
      const { order, query: title } = prediction;
      return (
        order && (
          <SearchPredictionOrderItem
            order={order}
            title={title ?? ""}
            onTap={() => actions.openOrder(order.id, choice)}
          />
        )
      );
    }
    case "SearchQueryPredictionQuery": {
      const { query: term } = prediction;
      return (
        term && (
          <SearchPredictionItem
            item={term}
            query={query}
            index={index}
            onTap={() => actions.search(term, choice)}
          />
        )
      );
    }
  }
}

const NothingFound = ({ children }: { children: ReactNode }) => (
  <Text color="text-secondary" marginHorizontal="screen-margin" paddingVertical="space-12" numberOfLines={3}>
    {children}
  </Text>
);
