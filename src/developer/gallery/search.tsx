import { ReviewableStatus } from "@app/schema";
import { type ReactNode, useState } from "react";
import { useSharedValue } from "react-native-reanimated";
import { SearchReferrer } from "@/analytics/vocabulary";
import { CDN_ORIGIN } from "@/core/endpoints";
import { LineItemContainer } from "@/features/orders/line-item/LineItemContainer";
import { CollapsibleListContainer } from "@/features/search/bars/CollapsibleListContainer";
import { WemboButton } from "@/features/search/bars/WemboButton";
import { CategoryGrid, CategoryGridListPlaceholder } from "@/features/search/CategoryGrid";
import { CategoryTile, CategoryTileAspectRatio } from "@/features/search/CategoryTile";
import { ProductCanvasCard } from "@/features/search/canvas-card/ProductCanvasCard";
import { SearchPredictionItem } from "@/features/search/typeahead/SearchPredictionItem";
import { Box } from "@/shared/components/box/Box";
import { SuggestionChipsView } from "@/shared/components/forms/SuggestionChipsView";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { Grid } from "@/shared/components/grid/Grid";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Text } from "@/shared/components/text/Text";

const nothing = () => undefined;
const names = ["Clothing", "Swimwear", "Shoes and everything that keeps them", "Bags & travel", "Jewelry"];
const categories = names.map((name, index) => ({
  categoryGid: String(index),
  name,
  // The last one has no picture.
  icon: index < 4 ? `${CDN_ORIGIN}/cdn/category-${index + 1}?format=png` : null,
}));
const terms = ["red boots", "boots for wide feet", "waterproof hiking boots for long days in the mountains"];
const suggestions = [
  "linen",
  "summer dresses",
  "trail runners",
  "gifts under 20",
  "lamps",
  "tea",
  "cabin bags",
];
const boots = {
  __typename: "LineItem",
  id: "1",
  productTitle: "Waterproof Hiking Boot",
  variantTitle: "Size 42 / Brown",
  quantity: 2,
  reviewableStatus: ReviewableStatus.REVIEWABLE,
  corvaneProductId: "1",
  image: createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/category-3`),
  totalPrice: { __typename: "MoneyV2", amount: "276", currencyCode: "USD" },
} as const;

/** What a search begins with, and what it leads to. */
const SearchGallery = () => (
  <VStack backgroundColor="bg-fill" paddingVertical="section-gap" gap="section-gap">
    <Inputs />
    <VStack gap="space-12">
      {terms.map((term, index) => (
        <SearchPredictionItem key={term} item={term} query="Boots" index={index} onTap={nothing} />
      ))}
      <WemboButton variant="search-row" />
      <WemboButton variant="search-row" searchPrompt="Which boots keep my feet dry?" />
    </VStack>
    <Box paddingHorizontal="screen-margin">
      <ProductCanvasCard initialQuery="boots" />
    </Box>
    <SuggestionChipsView items={suggestions} onChipPress={nothing} />
    <SuggestionChipsView isLoading />
    <CategoryGrid
      categories={categories}
      referrer={SearchReferrer.CategoryBrowsing}
      handleCategoryPress={nothing}
    />
    <CategoryGridListPlaceholder />
    <Shelf
      data={categories}
      renderItem={({ item }) => (
        <CategoryTile
          isGrid={false}
          aspectRatio={CategoryTileAspectRatio.Short}
          title={item.name}
          imageSource={item.icon}
          maxFontSizeMultiplier={1.5}
          onPress={nothing}
        />
      )}
    />
    <Cells layout="firstItem" />
    <Cells layout="lastItem" />
    <CollapsibleListContainer
      displayNumItems={2}
      data={names}
      isLoading={false}
      renderListComponent={(items) => (
        <Box paddingHorizontal="screen-margin">
          {items.map((name) => (
            <Text key={name}>{name}</Text>
          ))}
        </Box>
      )}
      renderShowAllTitle={(count) => `Show all ${count}`}
      renderHideTitle={(count) => `Hide ${count}`}
    />
    <VStack gap="space-24" paddingHorizontal="screen-margin">
      <LineItemContainer lineItem={boots} />
      <LineItemContainer lineItem={{ ...boots, id: "2", image: null, quantity: 1 }} />
    </VStack>
  </VStack>
);

function Inputs() {
  const [query, setQuery] = useState("boots");
  const isOnPicture = useSharedValue(true);
  return (
    <VStack gap="space-12">
      <Row>
        <SearchInput placeholder="Search products and stores" />
      </Row>
      <Row>
        <SearchInput placeholder="Search products and stores" value={query} onChangeText={setQuery} />
      </Row>
      <LinearGradient {...TOVO_CASH_COLORS.avatarBorderGradient} style={{ paddingVertical: 12 }}>
        <Row>
          <SearchInput placeholder="Search this store" isOnTransparentBackground={isOnPicture} />
        </Row>
      </LinearGradient>
    </VStack>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <HStack alignItems="center" gap="space-8" paddingHorizontal="screen-margin">
    <Box flex={1}>{children}</Box>
    <WemboButton />
  </HStack>
);

const Cells = ({ layout }: { layout: "firstItem" | "lastItem" }) => (
  <Box paddingHorizontal="screen-margin">
    <Grid
      data={[1, 2, 3, 4, 5]}
      spaceBetweenItems="space-8"
      fullWidthItemLayout={layout}
      renderItem={({ item }) => (
        <Box height={44} borderRadius="radius-8" backgroundColor="bg-fill-tertiary" padding="space-12">
          <Text variant="caption">{item}</Text>
        </Box>
      )}
    />
  </Box>
);

export default SearchGallery;
