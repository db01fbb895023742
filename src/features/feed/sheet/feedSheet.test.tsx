import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ProductDetails } from "@/features/feed/types";
import { renderApp } from "@/testing/renderApp";
import { FeedSheetProvider } from "./FeedSheetProvider";
import { type FeedSheetActions, useFeedSheet } from "./feedSheetContext";

let sheet: FeedSheetActions;
function Opener() {
  sheet = useFeedSheet();
  return null;
}

const requestFor = (title: string) => {
  const highlightedProduct: ProductDetails = {
    id: title,
    title,
    price: "€8",
    hasDiscount: false,
    isFavorite: false,
    productImages: [],
    eventData: { brokerId: "3" },
  };
  return {
    options: { id: "upi_cluster", args: JSON.stringify({ product_id: title }), first: 6 },
    highlightedProduct,
  };
};

test("shows the feed of the last product asked for", async () => {
  const { requests } = await renderApp(
    <FeedSheetProvider>
      <Opener />
    </FeedSheetProvider>,
    { network: { FeedQuery: { feed: null } } },
  );
  await act(async () => sheet.showSheet(requestFor("Boots")));
  await act(async () => sheet.showSheet(requestFor("Hat")));
  await screen.findByText("Hat");
  await waitFor(() => expect(screen.queryByText("Boots")).toBeNull());
  expect(requests.at(-1)?.sent).toMatchObject({ id: "upi_cluster", args: '{"product_id":"Hat"}', first: 6 });

  // The sheet covers the page, where a long press would lift the card.
  await fireEvent(screen.getByLabelText("Hat"), "longPress");
  await screen.findByText("Report product");

  await act(async () => sheet.handleDismiss());
  await waitFor(() => expect(screen.queryByText("Hat")).toBeNull());
});
