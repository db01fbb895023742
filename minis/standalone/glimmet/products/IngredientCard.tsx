import { Button, PlaceholderBox, Text, Touchable, useTextScaleSettings } from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { looks } from "../look";
import { RoundNumber } from "../results/RoundNumber";
import { SectionTitle } from "../results/SectionTitle";
import type { SavedProducts } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { TEXTS_HEIGHT } from "./CustomProductCard";
import type { Ingredient } from "./ingredients";
import { ProductCarousel, usePageSize } from "./ProductCarousel";
import { sortProductsByPrice } from "./prices";
import { getBudgetFriendlyCategoryIndex, productTabs } from "./tabs";
import { type FoundProduct, useFoundProducts } from "./useFoundProducts";

interface Props {
  ingredient: Ingredient;
  index: number;
  sectionTitle?: string;
  /** How far down the reader has come: products are searched for when the card is near. */
  reach: number;
  /** What was saved with the analysis. */
  savedProducts?: readonly SavedProducts[];
  onProductsLoaded: (searchKeyword: string, products: FoundProduct[]) => void;
}

const [suggested] = productTabs;
/** Of the dots below the products. */
const DOTS_HEIGHT = 8 + 16 + 5;

/** An ingredient, why it is good, and where it is in. */
export function IngredientCard({
  ingredient,
  index,
  sectionTitle,
  reach,
  savedProducts,
  onProductsLoaded,
}: Props) {
  const { name, explanation, productType, searchParam } = ingredient;
  const navigation = useAppNavigation();
  const [tab, setTab] = useState(suggested);
  const [isNear, setNear] = useState(false);
  const [top, setTop] = useState<number>();
  if (!isNear && top !== undefined && top < reach) setNear(true);

  const saved = savedProducts?.find(({ searchKeyword }) => searchKeyword === searchParam)?.products;
  const shownAsSaved = tab === suggested && saved?.length ? saved : undefined;
  const search = useFoundProducts({
    query: searchParam,
    ...tab.searchConfig,
    skip: !isNear || shownAsSaved !== undefined,
  });
  const found = search.products;
  useEffect(() => {
    if (found && tab === suggested) onProductsLoaded(searchParam, found);
  }, [found, tab, searchParam, onProductsLoaded]);

  const isByPrice = tab.categoryIndex === getBudgetFriendlyCategoryIndex();
  const products = shownAsSaved ?? (found && isByPrice ? sortProductsByPrice(found) : found);

  return (
    <View style={styles.card} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      {sectionTitle && <SectionTitle>{sectionTitle}</SectionTitle>}
      <View style={styles.header}>
        <RoundNumber value={index + 1} />
        <View style={styles.names}>
          <Text
            accessibilityRole="header"
            fontSize={19}
            lineHeight={24}
            fontWeight="bold"
            style={styles.name}
          >
            {name}
          </Text>
          <View style={styles.badge}>
            <Text
              fontSize={12}
              lineHeight={16}
              fontWeight="600"
              textTransform="uppercase"
              style={styles.type}
            >
              {productType}
            </Text>
          </View>
        </View>
      </View>
      <Text fontSize={14} lineHeight={20} style={[looks.soft, styles.explanation]}>
        {explanation}
      </Text>
      <View style={styles.tabs} accessibilityRole="tablist">
        {productTabs.map((each) => (
          <Touchable
            key={each.label}
            accessibilityRole="tab"
            aria-selected={each === tab}
            onPress={() => setTab(each)}
            hitSlop={{ top: 6, bottom: 6 }}
            style={[styles.tab, each === tab && styles.chosen]}
          >
            <Text
              fontSize={13}
              lineHeight={18}
              fontWeight="600"
              style={each === tab ? styles.chosenText : styles.type}
            >
              {each.label}
            </Text>
          </Touchable>
        ))}
      </View>
      <Room>
        {products?.length ? (
          <ProductCarousel
            // Another tab begins with its first product.
            key={tab.label}
            products={products}
            categoryLabel={tab.label}
            query={searchParam}
            onViewAll={() => navigation.navigate("Search", { query: searchParam })}
          />
        ) : products ? (
          <View style={styles.nothing}>
            <Text textAlign="center" fontSize={14} lineHeight={20} style={looks.soft}>
              No products found
            </Text>
          </View>
        ) : search.error && !search.loading ? (
          <View style={styles.nothing}>
            <Text textAlign="center" fontSize={14} lineHeight={20} style={looks.soft}>
              The products didn't load
            </Text>
            <Button
              variant="secondary"
              text="Try again"
              onPress={() => void search.refetch().catch(() => undefined)}
            />
          </View>
        ) : (
          <LoadingPage />
        )}
      </Room>
    </View>
  );
}

/** As high as a carousel, whatever is in it: what lies below never moves. */
function Room({ children }: { children: React.ReactNode }) {
  const { pageWidth } = usePageSize();
  const { scaledDimension } = useTextScaleSettings();
  return (
    <View style={{ minHeight: pageWidth + scaledDimension(TEXTS_HEIGHT) + DOTS_HEIGHT }}>{children}</View>
  );
}

function LoadingPage() {
  const { pageWidth } = usePageSize();
  return <PlaceholderBox width={pageWidth} height={pageWidth} alignSelf="center" borderRadius="radius-12" />;
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: 20,
    marginHorizontal: 8,
    marginBottom: 4,
    borderRadius: 16,
    backgroundColor: "#FFFFFF",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.06)",
    overflow: "hidden",
  },
  header: { flexDirection: "row", gap: 12, paddingHorizontal: 16 },
  names: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  name: { color: "#222222" },
  badge: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12, backgroundColor: "#F0F0F0" },
  type: { color: "#666666" },
  explanation: { marginTop: 8, paddingHorizontal: 16 },
  tabs: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginVertical: 16, paddingHorizontal: 16 },
  tab: { paddingVertical: 7, paddingHorizontal: 12, borderRadius: 100, backgroundColor: "#F5F5F5" },
  chosen: { backgroundColor: "#000000" },
  chosenText: { color: "#FFFFFF" },
  nothing: {
    flexGrow: 1,
    minHeight: 300,
    marginHorizontal: 16,
    padding: 16,
    gap: 12,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "#F5F5F5",
  },
});
