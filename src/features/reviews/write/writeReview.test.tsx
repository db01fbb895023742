import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { cache } from "@/network/cache/cache";
import { renderScreen } from "@/testing/renderScreen";
import { ReviewLineItemScreen } from "./ReviewLineItemScreen";
import { OrderToReviewDocument } from "./writeReview.generated";

const review = { __typename: "ProductReview", id: "r", rating: 4, body: "Warm" };

/** An order of boots, which the server has a review of or not. */
const order = (productReview: object | null = null) => ({
  order: {
    __typename: "Order",
    id: "1",
    lineItems: {
      __typename: "LineItemConnection",
      nodes: [
        {
          __typename: "LineItem",
          id: "gid://tovo/LineItem/5",
          productTitle: "Boots",
          reviewableStatus: productReview ? "REVIEWED" : "REVIEWABLE",
          productReview,
        },
      ],
    },
  },
});
const shownLine = () =>
  cache.readQuery({ query: OrderToReviewDocument, variables: { orderId: "1" } })?.order?.lineItems?.nodes[0];

async function openForm(network: Record<string, unknown>) {
  // Pushes and links name it like this.
  const params = { orderId: "1", lineItemId: "5", rating: 4 };
  const app = await renderScreen(<ReviewLineItemScreen route={{ params }} />, { network });
  const sent = () =>
    app.requests.filter(({ name }) => name.startsWith("ProductReview")).map(({ name }) => name);
  return { ...app, sent };
}
const write = async (text: string) => fireEvent.changeText(await screen.findByTestId("review-text"), text);
const submit = () => screen.getByRole("button", { name: "Send review" });

test("a review that is sent with two presses is sent once, and the line counts as reviewed", async () => {
  let answer = () => {};
  const { sent } = await openForm({
    OrderToReview: order(),
    ProductReviewCreate: () =>
      new Promise((resolve) => {
        answer = () => resolve({ productReviewCreate: { productReview: review, userErrors: [] } });
      }),
  });
  await write("Warm");
  const button = submit();
  await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  await act(async () => answer());
  await waitFor(() =>
    expect(shownLine()).toMatchObject({ reviewableStatus: "REVIEWED", productReview: review }),
  );
  expect(sent()).toEqual(["ProductReviewCreate"]);
});

test("a review that the phone learns of late fills the form, but for what was typed", async () => {
  await openForm({ OrderToReview: order() });
  await screen.findByTestId("review-text");
  const learn = (body: string) =>
    act(async () => {
      const fields = { productReview: () => ({ ...review, body }) };
      cache.modify({ id: "LineItem:gid://tovo/LineItem/5", fields });
    });
  await learn("Warm");
  await screen.findByDisplayValue("Warm");
  await write("Warm, but tight");
  await learn("Cold");
  await screen.findByDisplayValue("Warm, but tight");
});

test("a review whose answer was lost counts as written", async () => {
  let productReview: object | null = null;
  const { sent } = await openForm({
    OrderToReview: () => order(productReview),
    ProductReviewCreate: () => {
      productReview = review;
      throw new TypeError("Network request failed");
    },
  });
  await write("Warm");
  await fireEvent.press(submit());
  await waitFor(() => expect(shownLine()).toMatchObject({ reviewableStatus: "REVIEWED" }));
  expect(sharedSlot("toastDescription", null).peek()?.type).not.toBe("error");
  expect(sent()).toHaveLength(1);
});
