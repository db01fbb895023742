import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import type { Cart } from "@/features/cart/data/cart";
import { useCartUpsell } from "@/features/cart/useCartUpsell";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";

const usd = (amount: number) => ({ __typename: "MoneyV2", amount: String(amount), currencyCode: "USD" });
const reze = {
  __typename: "Reze",
  id: "7",
  corvaneId: "70",
  name: "Boots & Co",
  nativeProductPagesEnabled: true,
};
const laces = {
  __typename: "DiscoveryProduct",
  id: "9",
  title: "Laces",
  price: usd(5),
  defaultVariantId: "91",
  isProductDiscoveryEligible: true,
  reze,
  tovoCashIncentive: { __typename: "TovoCashCashbackIncentive", adMetadata: { campaignHandle: "cashback" } },
  tovoCashOffer: { __typename: "TovoCashOffer", offerHandle: null, boostCampaignHandle: "spring" },
};

const offers = {
  shipping: {
    __typename: "CartOffer",
    title: "Free shipping",
    description: "From $15 on.",
    discountSummary: "Add $5 for free shipping",
    percentThresholdMet: 66.6,
    source: {
      __typename: "AutomaticDiscount",
      id: "a",
      discountClass: "ORDER",
      constraints: [{ __typename: "DiscountConstraint", type: "EXPIRY", text: "2024-03-05T18:30:00Z" }],
    },
  },
  sale: {
    __typename: "CartOffer",
    title: "Boots on sale",
    description: "Some are reduced.",
    hideProgressBar: true,
    source: { __typename: "AutomaticDiscount", id: "b", discountClass: "PRODUCT", constraints: [] },
  },
  cash: {
    __typename: "CartOffer",
    title: "Cash back",
    description: "Spend more.",
    percentThresholdMet: 10,
    source: { __typename: "TovoCashOffer" },
  },
};

const cartOf = (quantities: number[], offer: object = offers.shipping) => {
  const total = usd(10 * quantities.length);
  return {
    __typename: "Cart",
    id: "c",
    totalQuantity: quantities.length,
    reze,
    cartCost: { __typename: "CartCost", subtotalPrice: total, totalPrice: total },
    offers: [offer],
    lines: {
      __typename: "CartLineConnection",
      nodes: quantities.map((quantity, index) => ({
        __typename: "CartLine",
        id: `l${index}`,
        quantity,
        productVariant: { __typename: "StorefrontProductVariant", id: `v${index}` },
      })),
    },
    recommendations: [{ __typename: "CartRecommendation", id: "r", discoveryProduct: laces }],
  };
};

let actions: ReturnType<typeof useCartUpsell>["actions"];
function Shopper() {
  useSignedInUser("BasicAccount");
  actions = useCartUpsell().actions;
  return null;
}

async function open(which: "products" | "offer", offer?: object) {
  const node = cartOf([1], offer);
  const checkout = { __typename: "Checkout", id: "k", url: "https://pay.example/k/tovopay", cartId: "c" };
  const create = jest.fn(() => ({
    checkoutWithCartCreate: {
      __typename: "CheckoutPayload",
      userErrors: [],
      checkout,
      method: { __typename: "CheckoutMethod", name: "pay", flow: null },
    },
  }));
  const pageInfo = { __typename: "PageInfo", hasNextPage: false };
  const { navigation } = await renderNavigation(<Shopper />, {
    network: {
      Carts: { carts: { __typename: "CartConnection", nodes: [node], pageInfo } },
      CheckoutWithCartCreate: create,
    },
  });
  // As it was when the first of two products had gone into it.
  const cart = { ...node, lines: node.lines.nodes, warnings: [], loading: true } as unknown as Cart;
  await act(async () =>
    which === "offer"
      ? actions.handleUpsellRowClicked(cart)
      : actions.handleShowUpsellProductsPressed({ cart }),
  );
  return { create, navigation, path: () => focusedRoutes(navigation.getState()).map(({ name }) => name) };
}

test("the sheet leads to the payment once, and buys nothing by itself", async () => {
  const { create, path } = await open("products");
  screen.getByText("Add $5 for free shipping");
  // Nobody has chosen a size of the laces.
  expect(screen.queryByRole("button", { name: "Add to cart" })).toBeNull();
  screen.getByRole("button", { name: "See your cart: 1 item, $10.00" });
  const pay = screen.getByRole("button", { name: "Continue to checkout at Boots & Co, $10.00" });
  expect(pay).not.toBeBusy();
  await fireEvent.press(pay);
  await waitFor(() => expect(path()).toEqual(["Checkout", "ReviewAndPay"]));
  expect(create).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Add $5 for free shipping")).toBeNull();
});

test("a product of the sheet opens one page, and the sheet makes room for it", async () => {
  const report = jest.spyOn(analyticsReporter, "reportEvent");
  const { path } = await open("products");
  await fireEvent.press(screen.getByText("Laces"));
  await waitFor(() => expect(path()).toEqual(["App", "Home", "Product.Details"]));
  expect(screen.queryByText("Add $5 for free shipping")).toBeNull();
  const events = report.mock.calls.map(([event]) => event);
  expect(events.find(({ type }) => type === "entity_recommendation_clicks")).toMatchObject({
    entityId: "9",
    corvaneRezeId: 70,
    campaignId: "spring",
    campaignType: "boost",
  });
});

test.each([
  ["shipping", { bar: "66% of the way", expiry: true, leadsOn: false }],
  ["sale", { bar: null, expiry: false, leadsOn: true }],
  ["cash", { bar: "10% of the way", expiry: false, leadsOn: false }],
] as const)("the offer of %s is explained", async (kind, { bar, expiry, leadsOn }) => {
  const { path, navigation } = await open("offer", offers[kind]);
  screen.getByText(offers[kind].description);
  expect(screen.queryByRole("progressbar")?.props.accessibilityLabel ?? null).toBe(bar);
  expect(screen.queryByText(/^Ends Mar 5 at /) !== null).toBe(expiry);
  const items = screen.queryByText("See these items");
  expect(items !== null).toBe(leadsOn);
  if (!items) return;
  await act(async () => {
    void fireEvent.press(items);
    void fireEvent.press(items);
  });
  await waitFor(() => expect(path()).toEqual(["App", "Home", "Store.ProductListing"]));
  expect(JSON.stringify(navigation.getState()).match(/"name":"Store.ProductListing"/g)).toHaveLength(1);
});
