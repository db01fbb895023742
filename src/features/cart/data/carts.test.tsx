import { act, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { sharedSlot } from "@/core/state/sharedState";
import { cartProductsCount } from "@/navigation/tabs/cart/cartContents";
import { type Carts, useCarts } from "@/shop/cart/carts";
import { useAddProductToCart } from "@/shop/cart/useAddProductToCart";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { CartError } from "./CartError";

let carts: Carts;
let add: ReturnType<typeof useAddProductToCart>["onAddToCartPress"];
function Shopper({ account }: { account?: "BasicAccount" }) {
  useSignedInUser(account);
  carts = useCarts();
  add = useAddProductToCart().onAddToCartPress;
  return null;
}

const cart = (store: string, quantities: number[], more = {}) => ({
  __typename: "Cart",
  id: `cart-${store}`,
  totalQuantity: quantities.reduce((sum, quantity) => sum + quantity, 0),
  reze: { __typename: "Reze", id: store, name: store },
  lines: {
    __typename: "CartLineConnection",
    nodes: quantities.map((quantity, index) => ({
      __typename: "CartLine",
      id: `${store}-${index}`,
      quantity,
      productVariant: { __typename: "StorefrontProductVariant", id: `${store}-${index}` },
    })),
  },
  ...more,
});
const listed = (...nodes: object[]) => ({
  carts: {
    __typename: "CartConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: false },
  },
});
const added = (node: object | null, userErrors: object[] = []) => ({
  cartLineItemAdd: { __typename: "CartPayload", cart: node, userErrors },
});
const stores = () => carts.carts.value.map(({ reze }) => reze.id);
const boots = { brokerId: "boots", variantId: "v1" };

const heard: EventId[] = [];
observeEventBus(["adding_to_cart", "added_to_cart"], (_, id) => heard.push(id));
beforeEach(() => {
  heard.length = 0;
  sharedSlot("toastDescription", null).value = null;
});

test("what is added leads the carts, and the button counts it at once", async () => {
  await renderApp(<Shopper />, {
    network: {
      Carts: listed(cart("tea", [1]), cart("empty", []), cart("boots", [2])),
      CartLineItemAdd: added(cart("boots", [2, 1])),
    },
  });
  await waitFor(() => expect(stores()).toEqual(["tea", "boots"]));
  expect(cartProductsCount.value).toBe(3);
  await act(() => carts.addToCart(boots));
  expect(stores()).toEqual(["boots", "tea"]);
  expect(cartProductsCount.value).toBe(4);
  expect(heard).toEqual(["adding_to_cart", "added_to_cart"]);
  expect(carts.cartForStore("tea")).toBe(carts.carts.value[1]);
});

test.each([
  ["in words for what it knows", { code: "CART_PRODUCT_OUT_OF_STOCK", message: "0" }, /sold out/],
  ["in general words for the rest", { code: "NEWER", message: "0" }, /went wrong/],
])("a refusal is told %s", async (_case, userError, text) => {
  await renderApp(<Shopper />, { network: { Carts: listed(), CartLineItemAdd: added(null, [userError]) } });
  await act(() => add(boots));
  expect(sharedSlot("toastDescription", null).value).toMatchObject({
    type: "error",
    text: expect.stringMatching(text),
  });
  expect(heard).toEqual(["adding_to_cart"]);
  expect(new CartError(userError).isExpected).toBe(userError.code !== "NEWER");
});

test("an add whose answer was lost shows once the carts are asked anew", async () => {
  let answer = listed();
  const lose = () => {
    answer = listed(cart("boots", [1]));
    throw new TypeError("Network request failed");
  };
  await renderApp(<Shopper />, { network: { Carts: () => answer, CartLineItemAdd: lose } });
  await act(() => add(boots));
  await waitFor(() => expect(stores()).toEqual(["boots"]));
});

test("carts that couldn't be asked for without a network are once there is one", async () => {
  let answer: object = listed(cart("tea", [1]));
  await renderApp(<Shopper />, { network: { Carts: () => answer } });
  await waitFor(() => expect(stores()).toEqual(["tea"]));
  answer = new TypeError("Network request failed");
  await setConnected(false);
  await act(() => carts.refetch());
  answer = listed(cart("boots", [1]));
  await setConnected(true);
  await waitFor(() => expect(stores()).toEqual(["boots"]));
});

test("a guest who signs in finds the carts that they have elsewhere", async () => {
  let answer = listed(cart("tea", [1]));
  const { rerender } = await renderApp(<Shopper />, { network: { Carts: () => answer } });
  await waitFor(() => expect(stores()).toEqual(["tea"]));
  answer = listed(cart("tea", [1]), cart("boots", [2]));
  await rerender(<Shopper account="BasicAccount" />);
  await waitFor(() => expect(stores()).toEqual(["tea", "boots"]));
});

test("what is added shows also when the carts couldn't be loaded before", async () => {
  let answer: object = new Error("No");
  await renderApp(<Shopper />, {
    network: { Carts: () => answer, CartLineItemAdd: added(cart("boots", [1])) },
  });
  await waitFor(() => expect(carts.error.value).toBeTruthy());
  answer = listed(cart("boots", [1]));
  await act(() => add(boots));
  expect(stores()).toEqual(["boots"]);
});

test("a list that was on its way during an add doesn't take the product out again", async () => {
  let answerOld: (answer: object) => void = () => undefined;
  const before = [new Promise<object>((resolve) => (answerOld = resolve))];
  const now = cart("boots", [1]);
  await renderApp(<Shopper />, {
    network: { Carts: () => before.pop() ?? listed(now), CartLineItemAdd: added(now) },
  });
  await waitFor(() => expect(before).toEqual([]));
  await act(() => add(boots));
  await act(async () => answerOld(listed()));
  await waitFor(() => expect(stores()).toEqual(["boots"]));
});

test("a discount code that fails leaves the line in the cart, with a warning", async () => {
  const known = [{ __typename: "CartCodeDiscountAllocation", code: "OLD" }];
  const { requests } = await renderApp(<Shopper />, {
    network: {
      Carts: listed(),
      CartLineItemAdd: added(cart("boots", [1], { discountAllocations: known })),
      CartDiscountCodesUpdate: new Error("No"),
    },
  });
  let answered: Awaited<ReturnType<Carts["addToCartWithCartResponse"]>>;
  await act(async () => {
    answered = await carts.addToCartWithCartResponse({ ...boots, discountCodes: ["NEW"] });
  });
  expect(answered?.warnings).toEqual([expect.stringMatching(/discount code/)]);
  expect(requests.find(({ name }) => name === "CartDiscountCodesUpdate")?.sent).toEqual({
    rezeId: "boots",
    discountCodes: ["OLD", "NEW"],
  });
});

test("a cart can't be paid while products are on their way into it", async () => {
  const answers: ((answer: object) => void)[] = [];
  await renderApp(<Shopper />, {
    network: {
      Carts: listed(cart("boots", [1])),
      CartLineItemAdd: () => new Promise((resolve) => answers.push(resolve)),
    },
  });
  await waitFor(() => expect(stores()).toEqual(["boots"]));
  const isBusy = () => carts.cartForStore("boots")?.loading;
  const adds = [carts.addToCart(boots), carts.addToCart(boots)];
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]?.(added(cart("boots", [1, 1])));
  await act(() => Promise.race(adds));
  expect(isBusy()).toBe(true);
  answers[1]?.(added(cart("boots", [1, 2])));
  await act(() => Promise.all(adds));
  expect(isBusy()).toBe(false);
});

test("what is wrong with a cart is told once, also when the server has no words for it", async () => {
  const warning = (code: string, message = "") => ({ __typename: "CartWarning", code, message });
  const refused = warning("DISCOUNT_CODE_NOT_HONOURED");
  const warnings = [warning("NEWER", "Sold in pairs"), refused, refused];
  await renderApp(<Shopper />, { network: { Carts: listed(cart("boots", [1], { warnings })) } });
  await waitFor(() =>
    expect(carts.cartForStore("boots")?.warnings).toEqual([
      "Sold in pairs",
      expect.stringMatching(/discount code/),
    ]),
  );
});

test("asked for anew, a long list of carts keeps its length", async () => {
  const all = Array.from({ length: 25 }, (_, index) => cart(`store-${index}`, [1]));
  await renderApp(<Shopper />, {
    network: {
      Carts({ first, after = "0" }: { first: number; after?: string }) {
        const end = Number(after) + first;
        const answer = listed(...all.slice(Number(after), end));
        const pageInfo = { ...answer.carts.pageInfo, hasNextPage: end < all.length, endCursor: String(end) };
        return { carts: { ...answer.carts, pageInfo } };
      },
    },
  });
  await waitFor(() => expect(stores()).toHaveLength(20));
  await act(() => carts.fetchMore());
  expect(stores()).toHaveLength(25);
  await act(() => carts.refetch());
  expect(stores()).toHaveLength(25);
});

test("a cart is found on whatever page it is, and looked for no longer than there are any", async () => {
  const pages = { first: "tea", second: "boots", third: "lamps" };
  const { requests } = await renderApp(<Shopper />, {
    network: {
      Carts: ({ after = "first" }: { after?: keyof typeof pages }) => {
        const next = { first: "second", second: "third", third: null }[after];
        const answer = listed(cart(pages[after], [1]));
        answer.carts.pageInfo = { ...answer.carts.pageInfo, hasNextPage: !!next, endCursor: next } as never;
        return answer;
      },
    },
  });
  await waitFor(() => expect(stores()).toEqual(["tea"]));
  expect(await act(() => carts.findCart("cart-boots"))).toMatchObject({ id: "cart-boots" });
  expect(stores()).toEqual(["tea", "boots"]);
  expect(await act(() => carts.findCart("cart-none"))).toBeUndefined();
  expect(requests.filter(({ name }) => name === "Carts")).toHaveLength(6);
});
