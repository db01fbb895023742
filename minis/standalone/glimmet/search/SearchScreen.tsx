/*
 * Lists the available products found for the route's query and loads further pages as the user
 * scrolls. The chosen order is state of this screen: the sort sheet writes it, useFoundProducts
 * reads it, and the grid takes it as its key. While there are no products, the middle of the page
 * shows a text for an empty result, a button after a failed load, or a spinner.
 */
import {
  Button,
  Grid,
  IconButton,
  Spinner,
  Text,
  useMinisDimensions,
  useModal,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { View } from "react-native";
import { looks } from "../look";
import { CustomProductCard } from "../products/CustomProductCard";
import { useFoundProducts } from "../products/useFoundProducts";
import { ScreenHeader } from "../ScreenHeader";
import type { Routes } from "../types";
import { SortSheet } from "./SortSheet";
import { sortOptions } from "./sortOptions";

type Props = NativeStackScreenProps<Routes, "Search">;

/** All products for an ingredient. */
export function SearchScreen({ route }: Props) {
  const { query } = route.params;
  const { width } = useMinisDimensions();
  const { bottom } = useSafeAreaInsets();
  const showModal = useModal();
  const [sortBy, setSortBy] = useState(sortOptions[0].value);
  const { products, loading, error, refetch, hasNextPage, fetchMore } = useFoundProducts({
    query,
    sortBy,
    filters: { available: true },
  });
  // True from the moment a further page fails until the next try. It swaps the footer's spinner
  // for a button and takes onEndReached away, so that scrolling alone starts no new request.
  const [isPageLost, setPageLost] = useState(false);
  async function loadMore() {
    // Cleared before the request, so that a press on the button brings the spinner back while the
    // page is on its way.
    setPageLost(false);
    // A rejection becomes state here, so loadMore can be handed to the grid and the button as it
    // is.
    await fetchMore().catch(() => setPageLost(true));
  }
  // The sheet gets the order as it is at the press and keeps its own copy from then on; setSortBy
  // brings its choices back while it is still open.
  const openSortSheet = () =>
    showModal((dismissModal) => (
      <SortSheet initialSort={sortBy} onSort={setSortBy} onClose={() => dismissModal()} />
    ));
  return (
    <View style={looks.whitePage}>
      <ScreenHeader title={query}>
        <IconButton variant="plain" name="up-down" accessibilityLabel="Sort" onPress={openSortSheet} />
      </ScreenHeader>
      {products?.length ? (
        <Grid
          // Another order begins at its top.
          key={sortBy}
          data={products}
          renderItem={({ item }) => <CustomProductCard product={item} width={width / 2} />}
          contentContainerStyle={{ padding: 16, paddingBottom: 16 + bottom }}
          // With another footer the list has an end again: after a failure it waits for a press.
          onEndReached={isPageLost ? undefined : loadMore}
          ListFooterComponent={
            !hasNextPage ? undefined : isPageLost ? (
              <Button variant="secondary" text="Try again" onPress={loadMore} />
            ) : (
              <Spinner />
            )
          }
        />
      ) : (
        <View style={looks.center}>
          {products ? (
            <Text textAlign="center" style={looks.soft}>
              {`Nothing found for "${query}"`}
            </Text>
          ) : error && !loading ? (
            <>
              <Text textAlign="center" style={looks.soft}>
                The products didn't load.
              </Text>
              <Button
                variant="secondary"
                text="Try again"
                onPress={() => void refetch().catch(() => undefined)}
              />
            </>
          ) : (
            <Spinner size="large" />
          )}
        </View>
      )}
    </View>
  );
}
