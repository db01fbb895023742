import { memo } from "react";
import { SearchReferrer } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { TrackedMerchantCard } from "@/features/feed/cards/merchant/TrackedMerchantCard";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { SuggestionChipsView } from "@/shared/components/forms/SuggestionChipsView";
import { VStack } from "@/shared/components/layout/Stack";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import type { FiltersState } from "../filters/filtersState";
import { Grid } from "../Grid";
import { useNavigateToSearch } from "../useNavigateToSearch";
import { EmptySearchResults } from "./EmptySearchResults";
import { useModularSearch } from "./modularSearch";
import type { SearchModule } from "./searchModules";

type Shown<Type extends SearchModule["type"]> = { module: Extract<SearchModule, { type: Type }> };

/** One row of the results. */
export const SearchModuleView = memo(function SearchModuleView({ module }: { module: SearchModule }) {
  switch (module.type) {
    case "ProductRow":
      return <ProductRow module={module} />;
    case "MerchantList":
      return <MerchantList module={module} />;
    case "EmptyResult":
      return <EmptySearchResults />;
    case "RelatedSearches":
      return <RelatedSearches module={module} />;
    case "SoftAutoCorrection":
      return <SoftAutoCorrection module={module} />;
    case "HardAutoCorrection":
      return <HardAutoCorrection module={module} />;
  }
});

const ProductRow = ({ module: { products, moduleId } }: Shown<"ProductRow">) => (
  <Grid
    data={products}
    spaceBetweenItems="space-8"
    verticalSpaceBetweenItems="space-24"
    renderItem={({ item }) => <Product product={item} trackingId={`${moduleId} ${item.id}`} />}
  />
);

const Product = ({ product, trackingId }: { product: ProductModel; trackingId: string }) => (
  <ProductCard product={product} trackingId={trackingId}>
    <ProductCard.Reze label={product.rezeName} />
    <ProductCard.Title label={product.title} />
    {product.reviews && <ProductCard.Rating {...product.reviews} />}
    <ProductCard.Price
      price={product.price}
      originalPrice={product.originalPrice}
      discounted={product.hasDiscount}
    />
  </ProductCard>
);

function MerchantList({ module: { title, shops, moduleId } }: Shown<"MerchantList">) {
  const { navigateToStore } = useNavigateToStore();
  const { fullCardWidth } = useCardWidth("SINGLE");
  return (
    <VStack gap="space-12">
      {title && <Text variant="sectionTitle">{title}</Text>}
      {shops.map((reze, yPos) => (
        <TrackedMerchantCard
          key={reze.id}
          trackingId={`${moduleId} ${reze.id}`}
          eventData={reze}
          reze={reze}
          xPos={0}
          yPos={yPos}
          width={fullCardWidth}
          onView={() => undefined}
          onPress={(rezeId) =>
            navigateToStore({ source: PageType.DiscoverySearchScreen, params: { rezeId } })
          }
        />
      ))}
    </VStack>
  );
}

/** Searches on with other words, and the filters that are set. */
function useSearchFor(referrer: SearchReferrer) {
  const { navigateToSearch } = useNavigateToSearch({ isFromSearch: true });
  const { selectedFilters } = useModularSearch();
  return (query: string, autoCorrect?: FiltersState["autoCorrect"]) =>
    navigateToSearch({
      filtersState: { ...selectedFilters, query, autoCorrect },
      referrer,
      referralPageType: PageType.DiscoverySearchScreen,
    });
}

function RelatedSearches({ module: { title, terms } }: Shown<"RelatedSearches">) {
  const searchFor = useSearchFor(SearchReferrer.RelatedSearch);
  return (
    <VStack gap="space-12">
      {title && <Text variant="sectionTitle">{title}</Text>}
      <SuggestionChipsView items={terms} onChipPress={(term) => searchFor(term)} />
    </VStack>
  );
}

function SoftAutoCorrection({ module: { suggestedQuery } }: Shown<"SoftAutoCorrection">) {
  const searchFor = useSearchFor(SearchReferrer.SoftAutoCorrection);
  return (
    <PressableText
      variant="bodySmall"
      color="text-brand"
      onPress={() => searchFor(suggestedQuery, "soft_auto_correct_accepted")}
    >
      {t("DiscoverySearch.AutoCorrection.DidYouMean", { query: suggestedQuery })}
    </PressableText>
  );
}

function HardAutoCorrection({ module: { suggestedQuery, originalQuery } }: Shown<"HardAutoCorrection">) {
  const searchFor = useSearchFor(SearchReferrer.HardAutoCorrection);
  return (
    <VStack gap="space-4">
      <Text variant="bodySmall">
        {t("DiscoverySearch.AutoCorrection.ShowingResultsFor", { query: suggestedQuery })}
      </Text>
      <PressableText
        variant="bodySmall"
        color="text-brand"
        onPress={() => searchFor(originalQuery, "ignore_hard_auto_correct")}
      >
        {t("DiscoverySearch.AutoCorrection.SearchInsteadFor", { query: originalQuery })}
      </PressableText>
    </VStack>
  );
}
