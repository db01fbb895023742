/*
 * Shows one list of products at a time, picked by radio button, with buttons to load more and to
 * ask again. A list is a small component that calls its own hook and spreads the result into
 * `ProductList`. Only the chosen one is mounted, so the other hooks don't run, and switching
 * starts over with no failure shown.
 */
import {
  Box,
  Button,
  ProductCard,
  ProductCardGrid,
  RadioButton,
  Spinner,
  Text,
  useCuratedProducts,
  useProductSearch,
  useRecentProducts,
  useSavedProducts,
} from "@app/minis-sdk";
import { useState } from "react";
import { GalleryRow, GallerySection } from "./GallerySection";

/**
 * The keys serve as labels and as the values of `chosen`, so a new entry gets its radio button by
 * itself.
 */
const lists = { Saved, "Looked at": LookedAt, Curated, "Clothing by price": Clothing };

/** The lists of products that minis read, as the user has them. */
export function ProductViews() {
  const [chosen, setChosen] = useState<keyof typeof lists>("Saved");
  const List = lists[chosen];
  return (
    <Box backgroundColor="bg-fill" padding="screen-margin">
      <GallerySection name="products">
        <GalleryRow>
          {(Object.keys(lists) as (keyof typeof lists)[]).map((name) => (
            <RadioButton key={name} text={name} active={name === chosen} onPress={() => setChosen(name)} />
          ))}
        </GalleryRow>
        <List />
      </GallerySection>
    </Box>
  );
}

const first = 6;

function Saved() {
  return <ProductList {...useSavedProducts({ first })} />;
}
function LookedAt() {
  return <ProductList {...useRecentProducts({ first })} />;
}
function Curated() {
  return <ProductList {...useCuratedProducts({ handle: "summer", first })} />;
}
function Clothing() {
  return <ProductList {...useProductSearch({ query: "clothing", sortBy: "PRICE_LOW_TO_HIGH", first })} />;
}

/**
 * The props are typed after one hook, and the results of the other three have to fit them too.
 */
function ProductList({
  products,
  loading,
  error,
  hasNextPage,
  fetchMore,
  refetch,
}: ReturnType<typeof useSavedProducts>) {
  const [failure, setFailure] = useState<string>();
  // Wraps a request into a press handler. Success clears an earlier failure; a rejection is caught
  // here and its message shown in preference to the hook's own `error`.
  const run = (ask: () => Promise<void>) => () =>
    ask().then(
      () => setFailure(undefined),
      ({ message }: Error) => setFailure(message),
    );
  return (
    <Box gap="space-12">
      {loading && <Spinner />}
      <ProductCardGrid
        products={products ?? []}
        renderItem={({ product }) => <ProductCard product={product} />}
        // The page scrolls.
        scrollEnabled={false}
      />
      {products?.length === 0 && <Text color="text-secondary">Nothing here</Text>}
      {(error || failure) && <Text color="text-critical">{failure ?? error?.message}</Text>}
      <GalleryRow>
        <Button variant="secondary" text="More" disabled={!hasNextPage} onPress={run(fetchMore)} />
        <Button variant="tertiary" text="Ask again" onPress={run(refetch)} />
      </GalleryRow>
    </Box>
  );
}
