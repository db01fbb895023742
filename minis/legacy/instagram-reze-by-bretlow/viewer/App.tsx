import { Box, useTovoActions } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { StatusBar } from "react-native";
import { useProcessedMinisParams } from "../items/useProcessedMinisParams";
import { MultiRezeShoppableList, ShoppableList } from "./ShoppableList";

const lists: { readonly [location: string]: typeof ShoppableList | undefined } = {
  PRODUCT_PAGE: ShoppableList,
  STORE_PAGE: ShoppableList,
  HOME_FEED: MultiRezeShoppableList,
};

/** What shoppers and the store have posted, to buy from. */
export function App() {
  const { entryPoint, rezeDomain } = useProcessedMinisParams();
  const { showErrorToast } = useTovoActions();
  // A friend's link has no way in. Unless it comes from the home feed, it names the store.
  const listOfLink = rezeDomain ? ShoppableList : undefined;
  const List = entryPoint ? lists[entryPoint.location] : listOfLink;

  useEffect(() => {
    if (List) return;
    const message = "This app only supports being opened from a home feed, product page or store page.";
    void showErrorToast({ message });
  }, [List, showErrorToast]);

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <StatusBar barStyle="light-content" />
      {List && <List style={{ flex: 1 }} />}
    </Box>
  );
}
