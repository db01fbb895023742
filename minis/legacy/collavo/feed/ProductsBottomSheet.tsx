/*
 * Fetches the products of a board by their ids and lays them out in a grid two abreast. Until
 * there is something to show, a spinner or a caption takes its place, chosen by a chain of early
 * returns whose order matters. A press passes the product's id to the caller, and favourites are
 * only reported from here.
 */
import {
  Button,
  ProductCard,
  Spinner,
  Text,
  Touchable,
  useMinisDimensions,
  useMinisQuery,
  useReportInteraction,
} from "@app/minis-legacy-sdk";
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import type { BoardProduct } from "../board";
import { CollavoBoardProductsDocument, type CollavoBoardProductsQuery } from "./products.generated";

/**
 * The query can return nodes of several types, or null; this picks the one that can be drawn as a
 * product.
 */
type Product = Extract<
  NonNullable<CollavoBoardProductsQuery["nodes"][number]>,
  { __typename: "MarketplaceProduct" }
>;

const MIN_ITEM_WIDTH = 134;
/** A quick second press opens nothing more. */
const THROTTLE = 1000;

interface Props {
  products: readonly BoardProduct[];
  /** Gets the product that was pressed. */
  onClosePress: (productId: string) => void;
}

/** What lies on a board, to open or to save. */
export function ProductsBottomSheet({ products, onClosePress }: Props) {
  const { width, height } = useMinisDimensions();
  // A width of 390 gives (390 - 40) * 0.48 = 168. At 300 it would be 124, so the minimum of 134
  // applies.
  const itemWidth = Math.max(MIN_ITEM_WIDTH, Math.floor((width - 32 - 8) * 0.48));
  // Products without an id can't be asked for and are dropped. If none remain, the query is
  // skipped and the caption below appears.
  const productIds = products.map(({ product_gid }) => product_gid).filter(Boolean);
  // Cached products show at once while fresh ones are fetched, so loading can be true with data
  // present. Being notified of the network status makes loading true during a refetch as well,
  // which brings the spinner back after "Try again".
  const { data, loading, error, refetch } = useMinisQuery(CollavoBoardProductsDocument, {
    variables: { productIds },
    skip: !productIds.length,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });

  const reportInteraction = useReportInteraction();
  // Minus infinity lets the first press through, however early it comes.
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  function press(productId: string) {
    // After a press at 5000, one at 5600 is ignored and one at 6000 goes through. An ignored press
    // doesn't extend the wait.
    if (performance.now() - pressedAt.current < THROTTLE) return;
    pressedAt.current = performance.now();
    onClosePress(productId);
  }

  const maxHeight = height * 0.6;
  if (!productIds.length) return <Caption text="No products available" />;
  // The spinner gets about the height the grid will need, so the sheet jumps less. Five products
  // 168 wide make 3 rows of 232, or 696, unless 60 percent of the screen is less.
  if (loading && !data) {
    // Below each picture stand a title and a price.
    const expected = Math.ceil(productIds.length / 2) * (itemWidth + 64);
    return (
      <View style={[styles.centred, { height: Math.min(maxHeight, expected) }]}>
        <Spinner size="large" />
      </View>
    );
  }
  // With data at hand an error is passed over, and the products already there stay on view.
  if (error && !data) {
    return <Caption text={`Error loading products: ${error.message}`} onRetry={() => void refetch()} />;
  }
  if (!data?.nodes) return <Caption text="No product data available" />;
  // Products that no longer exist can come back as null and fall out here, so the grid may hold
  // fewer than the board.
  const found = data.nodes.filter((node): node is Product => node?.__typename === "MarketplaceProduct");
  if (!found.length) return <Caption text="No products available" />;
  // The products fade in one after another: the first after 150 ms, the next after 200, and from
  // the fifth on after 350, so a long list doesn't keep the user waiting.
  return (
    <ScrollView
      style={{ maxHeight }}
      contentContainerStyle={styles.grid}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
    >
      {found.map((product, index) => (
        <Animated.View
          key={product.id}
          entering={FadeIn.duration(300).delay(Math.min(350, 150 + 50 * index))}
          style={{ width: itemWidth }}
        >
          <Touchable accessibilityLabel={product.title ?? undefined} onPress={() => press(product.id)}>
            <ProductCard
              product={product}
              rezeId={product.reze?.id ?? ""}
              onFavoriteToggled={(isFavorited) =>
                reportInteraction({
                  interactionType: isFavorited ? "product_favorited" : "product_unfavorited",
                  interactionValue: product.id,
                  pageValue: "ProductsSheet",
                })
              }
            />
          </Touchable>
        </Animated.View>
      ))}
    </ScrollView>
  );
}

/**
 * The button appears only with onRetry, which the error caption passes; for an empty result
 * another attempt isn't offered.
 */
const Caption = ({ text, onRetry }: { text: string; onRetry?: () => void }) => (
  <View style={[styles.centred, styles.caption]}>
    <Text variant="caption" textAlign="center">
      {text}
    </Text>
    {onRetry && <Button text="Try again" size="s" onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  caption: { gap: 12, padding: 24 },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: 12,
    // The sheet has margins of its own, and two products want their width.
    paddingHorizontal: 6,
  },
});
