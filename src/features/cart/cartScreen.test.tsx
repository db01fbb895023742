import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { observeEventBus } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { sharedSlot } from "@/core/state/sharedState";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { CartScreen } from "./CartScreen";
import { QUANTITY_CHANGE_DEBOUNCE_DURATION } from "./data/quantityChoices";

function Shopper() {
  useSignedInUser();
  return <CartScreen />;
}

const usd = (amount: number) => ({ __typename: "MoneyV2", amount: String(amount), currencyCode: "USD" });

/** A server that keeps one cart of boots at $10 a pair. */
function store(status = "available") {
  let quantity = 2;
  const cart = () => ({
    __typename: "Cart",
    id: "c",
    totalQuantity: quantity,
    reze: { __typename: "Reze", id: "7", name: "Boots & Co" },
    cartCost: { __typename: "CartCost", subtotalPrice: usd(quantity * 10), totalPrice: usd(quantity * 10) },
    lines: {
      __typename: "CartLineConnection",
      nodes: quantity
        ? [
            {
              __typename: "CartLine",
              id: "l",
              quantity,
              status,
              productVariant: {
                __typename: "StorefrontProductVariant",
                id: "v",
                product: { __typename: "DiscoveryProduct", id: "5", title: "Boots" },
              },
            },
          ]
        : [],
    },
  });
  const sent: number[] = [];
  return {
    sent,
    network: {
      Carts: () => ({
        carts: {
          __typename: "CartConnection",
          nodes: [cart()],
          pageInfo: { __typename: "PageInfo", hasNextPage: false },
        },
      }),
      CartLineItemSet: (variables: Record<string, unknown>) => {
        sent.push(Number(variables.quantity));
        if (sent.at(-1) === 5) {
          const userErrors = [
            { __typename: "UserError", code: "CART_PRODUCT_NOT_ENOUGH_STOCK", message: "0" },
          ];
          return { cartLineItemSet: { __typename: "CartPayload", cart: null, userErrors } };
        }
        quantity = Number(variables.quantity);
        return { cartLineItemSet: { __typename: "CartPayload", cart: cart(), userErrors: [] } };
      },
    },
  };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const pay = () => screen.getByRole("button", { name: /^Continue to checkout/ });

test("presses in a row go out as one, and nobody pays before the last of them has come", async () => {
  const { network, sent } = store();
  await renderScreen(<Shopper />, { network });
  await screen.findByText("$20.00");
  jest.useFakeTimers();
  await press("One more");
  await press("One more");
  screen.getByText("4");
  expect(pay()).toBeBusy();
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  await screen.findByText("$40.00");
  expect(sent).toEqual([4]);
  await waitFor(() => expect(pay()).not.toBeBusy());
});

test("each change is reported as what it does to the line, also while another is on its way", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const { network, sent } = store();
  const waiting: (() => void)[] = [];
  await renderScreen(<Shopper />, {
    network: {
      ...network,
      CartLineItemSet: async (variables: Record<string, unknown>) => {
        await new Promise<void>((resolve) => waiting.push(resolve));
        return network.CartLineItemSet(variables);
      },
    },
  });
  await screen.findByText("$20.00");
  await press("One more");
  await press("One more");
  await waitFor(() => expect(waiting).toHaveLength(1));
  await press("One less");
  await act(async () => waiting[0]?.());
  await waitFor(() => expect(waiting).toHaveLength(2));
  await act(async () => waiting[1]?.());
  await screen.findByText("$30.00");
  expect(sent).toEqual([4, 3]);
  const kinds = reported.mock.calls.flatMap(([event]) => {
    if (event.type === "cart_line_item_update") return event.eventType;
    return event.type === "entity_interaction" ? event.interactionType : [];
  });
  const { CartLineItemQuantityIncrement: more, CartLineItemQuantityDecrement: less } = InteractionType;
  expect(kinds).toEqual([more, more, less, "increment", "decrement"]);
});

test("a number chosen while the former is on its way follows it", async () => {
  const { network, sent } = store();
  const answers: (() => void)[] = [];
  const answerLater = (variables: Record<string, unknown>) =>
    new Promise((resolve) => {
      const answer = network.CartLineItemSet(variables);
      answers.push(() => resolve(answer));
    });
  await renderScreen(<Shopper />, { network: { ...network, CartLineItemSet: answerLater } });
  await screen.findByText("$20.00");
  const choose = (quantity: string) => fireEvent.changeText(screen.getByLabelText("Quantity"), quantity);
  await choose("3");
  await waitFor(() => expect(sent).toEqual([3]));
  jest.useFakeTimers();
  await choose("4");
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  await act(async () => answers[0]?.());
  await waitFor(() => expect(sent).toEqual([3, 4]));
  await act(async () => answers[1]?.());
  await screen.findByText("$40.00");
});

test("a line that holds more than there are is put right once, also when that fails", async () => {
  const { network } = store();
  const answer = network.Carts();
  Object.assign(answer.carts.nodes[0]?.lines.nodes[0]?.productVariant ?? {}, {
    availableForSale: true,
    quantityAvailable: 1,
  });
  const set = jest.fn(() => new Error("No"));
  await renderScreen(<Shopper />, { network: { Carts: answer, CartLineItemSet: set } });
  await waitFor(() => expect(set).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(pay()).not.toBeBusy());
  await act(() => sleep(QUANTITY_CHANGE_DEBOUNCE_DURATION + 100));
  expect(set).toHaveBeenCalledTimes(1);
});

test("a refused quantity says why and goes back", async () => {
  const { network, sent } = store();
  await renderScreen(<Shopper />, { network });
  await screen.findByText("$20.00");
  await fireEvent.changeText(screen.getByLabelText("Quantity"), "");
  screen.getByText("2");
  await fireEvent.changeText(screen.getByLabelText("Quantity"), "5");
  await waitFor(() =>
    expect(sharedSlot("toastDescription", null).value).toMatchObject({
      text: expect.stringMatching(/many left/),
    }),
  );
  await screen.findByText("2");
  expect(sent).toEqual([5]);
});

test("a sold-out line says so, and its removal leaves an empty cart", async () => {
  const removed = jest.fn();
  const stop = observeEventBus(["removed_from_cart"], removed);
  const { network } = store("out_of_stock");
  await renderScreen(<Shopper />, { network });
  await screen.findByText("$20.00");
  expect(screen.queryByLabelText("Quantity")).toBeNull();
  screen.getByText("This has sold out.");
  await act(async () => press("Remove Boots from the cart"));
  await screen.findByText("Your cart is empty");
  expect(removed).toHaveBeenCalledTimes(1);
  stop();
});

test("what couldn't be saved for later stays in the cart, and isn't reported as moved", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const { network } = store("out_of_stock");
  await renderScreen(<Shopper />, { network: { ...network, FavoriteAddFromCart: new Error("No") } });
  await screen.findByText("$20.00");
  await act(async () => press("Save Boots for later"));
  await waitFor(() =>
    expect(sharedSlot("toastDescription", null).value).toMatchObject({
      text: expect.stringMatching(/move this/),
    }),
  );
  await waitFor(() => expect(pay()).not.toBeBusy());
  screen.getByText("Boots");
  expect(reported.mock.calls.map(([{ type }]) => type)).not.toContain("cart_line_item_update");
});

test("a promotion for the carts shows without any, too", async () => {
  const display = {
    __typename: "PromotionsInlineBanner",
    componentId: "i",
    primaryText: "$5 on your next order",
  };
  const promotions = { nodes: [{ __typename: "Promotion", handle: "perk", display }] };
  const carts = { nodes: [], pageInfo: { hasNextPage: false } };
  await renderScreen(<Shopper />, { network: { Carts: { carts }, PromotionsInlineContent: { promotions } } });
  await screen.findByText("Your cart is empty");
  screen.getByText("$5 on your next order");
});
