import { signal } from "@preact/signals-react";
import { fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { type ProductActions, ProductActionsContext } from "@/features/feed/actions/productActions";
import { FeedProductDetailsCard } from "@/features/feed/cards/product-details/FeedProductDetailsCard";
import { OverlayItemIconKind, type ProductModel } from "@/features/feed/types";
import { RecommendationFeedbackContext } from "@/features/feedback/feedbackContext";
import { AddRemoveFavoriteError, FavoritesContext } from "@/shop/lists/favorites";
import { renderApp } from "@/testing/renderApp";
import { FeedProductCard } from "./FeedProductCard";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
beforeEach(() => reported.mockClear());

const product: ProductModel = {
  id: "5",
  variantId: "v5",
  title: "Boots",
  rezeName: "Fern",
  price: "€8",
  hasDiscount: false,
  isFavorite: false,
  lastPurchasedDate: "May 3",
  eventData: { brokerId: "gone" },
};
const node = {
  __typename: "ProductCard",
  cardSize: "m",
  product,
  showRezeName: true,
  showTitle: true,
  showReviews: true,
  showPrice: true,
  showLastPurchasedDate: true,
  xPos: 0,
  yPos: 0,
  absoluteYPos: 0,
} as const;

const actions = {
  goToProductPage: jest.fn(),
  showProductUnhideSheet: jest.fn(),
  adPressed: jest.fn(),
  adViewed: jest.fn(),
};
beforeEach(() => jest.clearAllMocks());
const listActions: ProductActions = { ...actions, getLongPressActions: () => [] };

test.each([
  ["m", ["Fern", "Boots", "€8", "May 3"]],
  ["s", []],
] as const)("a card of size %s has the rows %j", async (cardSize, rows) => {
  await renderApp(<FeedProductCard item={{ ...node, cardSize }} />);
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(rows);
});

test("a press opens the product and is reported, a long press too", async () => {
  await renderApp(
    <ProductActionsContext value={listActions}>
      <FeedProductCard item={node} />
    </ProductActionsContext>,
  );
  const card = screen.getByRole("imagebutton", { name: "Boots, €8" });
  await fireEvent.press(card);
  expect(actions.goToProductPage).toHaveBeenCalledWith({ item: product });
  await fireEvent(card, "longPress");
  expect(
    reported.mock.calls.map(([{ type, ...event }]) => [type, "brokerId" in event && event.brokerId]),
  ).toEqual([
    ["entity_recommendation_clicks", expect.anything()],
    ["entity_recommendation_long_press", 0],
  ]);
});

test("a hidden product offers to come back, and nothing on its picture", async () => {
  const hidden = signal(true);
  const overlayItems = { topRight: { type: "icon", kind: OverlayItemIconKind.REMOVE } } as const;
  await renderApp(
    <RecommendationFeedbackContext
      value={{
        getBlurredProductSignal: () => hidden,
        getBlurredRezeSignal: () => hidden,
        actions: {} as never,
      }}
    >
      <ProductActionsContext value={listActions}>
        <FeedProductCard item={{ ...node, product: { ...product, overlayItems } }} />
      </ProductActionsContext>
    </RecommendationFeedbackContext>,
  );
  expect(screen.queryByTestId("REMOVE_BUTTON")).toBeNull();
  await fireEvent.press(screen.getByTestId("PRODUCT_CARD"));
  expect(actions.showProductUnhideSheet).toHaveBeenCalledTimes(1);
  expect(actions.goToProductPage).not.toHaveBeenCalled();
});

test("the heart goes back when the product could not be saved", async () => {
  let answer = (_: unknown) => {};
  const addFavorite = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const overlayItems = { bottomRight: { type: "icon", kind: OverlayItemIconKind.FAVORITE } } as const;
  await renderApp(
    <FavoritesContext value={{ addFavorite, removeFavorite: addFavorite, moveToFavorites: addFavorite }}>
      <FeedProductCard item={{ ...node, product: { ...product, overlayItems } }} />
    </FavoritesContext>,
  );
  await fireEvent.press(screen.getByLabelText("Add Boots to favorites"));
  await screen.findByLabelText("Remove Boots from favorites");
  answer(AddRemoveFavoriteError);
  await screen.findByLabelText("Add Boots to favorites");
});

const sash = { type: "badge", variant: "sashOffer", label: "€5 off" } as const;

test.each([{}, { cornerRight: sash }])(
  "the large card has its store's offer once, and the heart that the server wants, beside %j",
  async (others) => {
    const details = {
      ...product,
      productImages: [],
      incentiveBadgeProps: { badgeVariant: "tovoCampaignsOffer", badgeText: "€5 off" },
      overlayItems: { bottomRight: { type: "icon", kind: OverlayItemIconKind.FAVORITE }, ...others },
    } as const;
    await renderApp(
      <FeedProductDetailsCard item={{ ...node, __typename: "ProductDetailsCard", product: details }} />,
    );
    screen.getByText("€5 off");
    screen.getByLabelText("Add Boots to favorites");
  },
);
