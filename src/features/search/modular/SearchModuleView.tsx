import { memo } from "react";
import { EntityType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { getIsInNetwork } from "../filters/filtersState";
import { SearchTermListModule } from "../in-store/SearchTermListModule";
import { ActionTrainModule } from "../results/ActionTrainModule";
import { HardAutoCorrectionModule, SoftAutoCorrectionModule } from "../results/AutoCorrectionModules";
import { HeaderWithCount } from "../results/HeaderWithCount";
import { MerchantCardModule } from "../results/MerchantCardModule";
import { MerchantListModule } from "../results/MerchantListModule";
import { OrdersTrackingBanner } from "../results/OrdersTrackingBanner";
import { ProductDetailsModule } from "../results/ProductDetailsModule";
import { ProductRailModule } from "../results/ProductRailModule";
import { ProductRowModule } from "../results/ProductRowModule";
import { RelatedSearchesModule } from "../results/RelatedSearchesModule";
import { QualitySurveyModule } from "../results-list/QualitySurveyModule";
import { EmptySearchResults } from "./EmptySearchResults";
import { useModularSearch } from "./modularSearch";
import { useModularSearchAnalytics } from "./searchAnalytics";
import type { SearchModule } from "./searchModules";

interface Props {
  module: SearchModule;
  /** The page that the results are on. */
  pageType: PageType;
}

/** One row of the results. */
export const SearchModuleView = memo(function SearchModuleView({ module, pageType }: Props) {
  switch (module.type) {
    case "ProductDetails":
      return <ProductDetailsModule module={module} />;
    case "ProductRow":
      return <ProductRowModule module={module} />;
    case "ProductRail":
      return <ProductRailModule module={module} />;
    case "MerchantCard":
      return <MerchantCardModule module={module} pageType={pageType} />;
    case "MerchantList":
      return <MerchantListModule module={module} pageType={pageType} />;
    case "QualitySurvey":
      return <QualitySurveyModule module={module} />;
    case "RelatedSearches":
      return <RelatedSearchesModule module={module} pageType={pageType} />;
    case "SearchTermList":
      return <SearchTermListModule module={module} pageType={pageType} />;
    case "ResultCount":
      return <ResultCount totalCount={module.totalCount} />;
    case "TrackingBanner":
      return <WayToOrders module={module} />;
    case "ActionTrain":
      return <ActionTrainModule module={module} />;
    case "EmptyResult":
      return <EmptySearchResults />;
    case "SoftAutoCorrection":
      return <SoftAutoCorrectionModule module={module} />;
    case "HardAutoCorrection":
      return <HardAutoCorrectionModule module={module} />;
  }
});

function ResultCount({ totalCount }: { totalCount: number }) {
  const { network, tovoCashOffer } = useModularSearch().selectedFilters;
  return (
    <HeaderWithCount
      totalCount={totalCount}
      isInNetwork={getIsInNetwork(network)}
      isTovoCashOffers={Boolean(tovoCashOffer)}
    />
  );
}

/** To all of them: who sees it has typed something like “my orders”, which no order is called. */
function WayToOrders({ module }: { module: SearchModule<"TrackingBanner"> }) {
  const { moduleId, ordinalPosition, yPos } = module;
  const { query } = useModularSearch().selectedFilters;
  const { eventLogger } = useModularSearchAnalytics();
  const navigation = useTovoNavigation();
  return (
    <OrdersTrackingBanner
      query={query}
      onPress={() => {
        eventLogger.onEntityTapped({
          moduleId,
          entityId: "orders",
          entityType: EntityType.SearchAction,
          position: { ordinal: ordinalPosition, xPos: 0, yPos },
        });
        navigation.navigate("Orders", { screen: "Orders.Index" });
      }}
    />
  );
}
