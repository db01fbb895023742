import { screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { useCartOrderFromCartId } from "./useCartOrderFromCartId";
import { useCheckoutReceiptFromCartId } from "./useCheckoutReceiptFromCartId";

function Waiting({ cartId }: { cartId?: string }) {
  const { cartOrder, loading, error } = useCartOrderFromCartId(cartId);
  return <Text>{error ? (error as Error).message : (cartOrder?.id ?? (loading ? "…" : "Nothing"))}</Text>;
}

const wait = (shouldRetry: boolean) => ({
  cartOrder: { __typename: "PollingInfo", waitMillis: 1, shouldRetry },
});
const order = { cartOrder: { __typename: "Order", id: "Order 1" } };

test.each([
  ["comes after a while", [wait(true), wait(true), order], "Order 1", 3],
  ["never comes", [wait(true), wait(false)], "Reached max number of tries for query CartOrder", 2],
  ["is missing", [{ cartOrder: null }], "CartOrder has no cartOrder", 1],
])("an order that %s", async (_case, answers, shown, count) => {
  const left = [...answers];
  const { requests } = await renderApp(<Waiting cartId="c" />, {
    network: { CartOrder: () => left.shift() },
  });
  await screen.findByText(shown);
  expect(requests.filter(({ name }) => name === "CartOrder")).toHaveLength(count);
});

test("without a cart nothing is asked", async () => {
  const { requests } = await renderApp(<Waiting />);
  screen.getByText("Nothing");
  expect(requests.map(({ name }) => name)).not.toContain("CartOrder");
});

function Receipt() {
  const { checkoutReceipt, hasError } = useCheckoutReceiptFromCartId("c");
  return <Text>{hasError ? "Failed" : (checkoutReceipt?.id ?? "…")}</Text>;
}

test("a receipt that isn't there yet is given time", async () => {
  jest.useFakeTimers();
  const hurry = { __typename: "PollingInfo", waitMillis: 1, shouldRetry: true };
  const left = [null, hurry, { __typename: "CheckoutReceipt", id: "Receipt 1" }];
  const begin = performance.now();
  await renderApp(<Receipt />, { network: { CheckoutReceipt: () => ({ checkoutReceipt: left.shift() }) } });
  await screen.findByText("Receipt 1");
  expect(performance.now() - begin).toBeGreaterThan(1900);
});
