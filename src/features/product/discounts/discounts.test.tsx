import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { screens } from "@/app/screens";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { ProductDetailsTitle } from "@/features/product/title/ProductDetailsTitle";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { ProductDetailsDiscounts } from "./ProductDetailsDiscounts";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const ofOrder = {
  __typename: "AutomaticDiscount",
  id: "order",
  discountClass: "ORDER",
  discountType: "FIXED_AMOUNT",
  shortDescription: "$15 off",
  description: "$15 off your order",
  discountAmount: usd("15.00"),
  minimumRequirementAmount: usd("100.00"),
  minimumRequirementQuantity: 2,
};
const ofProduct = {
  __typename: "AutomaticDiscount",
  id: "product",
  discountClass: "PRODUCT",
  discountType: "PERCENTAGE",
  shortDescription: "10% off",
  description: "10% off all boots",
  discountPercentage: 10,
  constraints: [{ __typename: "DiscountConstraint", type: "SHIPPING", text: "Only within Canada" }],
};
const cashBack = {
  __typename: "TovoCashCashbackIncentive",
  ratePercentage: 5,
  maxApplicableOrderAmount: usd("200.00"),
};
const reze = { __typename: "Reze", id: "1", name: "Skipstone", tovoCashIncentive: cashBack };

const cartWith = (offer: object) => ({
  __typename: "Cart",
  id: "c",
  reze,
  offers: [{ __typename: "CartOffer", title: "Free shipping", percentThresholdMet: 60, ...offer }],
  lines: {
    __typename: "CartLineConnection",
    nodes: [
      {
        __typename: "CartLine",
        id: "l",
        quantity: 1,
        productVariant: { __typename: "StorefrontProductVariant", id: "v" },
      },
    ],
  },
});

function Shopper() {
  useSignedInUser("BasicAccount");
  return null;
}

const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsTitle />
    <ProductDetailsDiscounts />
  </ProductDetailsProvider>
);

async function open({ product = {}, carts = [] as object[], params = {} }) {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  registerStackScreens(
    screens.map((each) => (each.name === "Product.Details" ? { ...each, getComponent: () => Page } : each)),
  );
  const { navigation } = await renderNavigation(<Shopper />, {
    network: {
      Carts: { carts: { nodes: carts, pageInfo: { __typename: "PageInfo", hasNextPage: false } } },
      ProductDetails: {
        storefrontProduct: {
          __typename: "StorefrontProduct",
          id: "7",
          title: "Boots",
          reze,
          variants: { nodes: [{ __typename: "StorefrontProductVariant", id: "70", availableForSale: true }] },
          offers: [ofOrder, ofProduct],
          ...product,
        },
      },
    },
  });
  await act(async () => navigation.navigate("Product.Details", { productId: "7", brokerId: "1", ...params }));
  await screen.findByText("Boots");
  return {
    path: () => focusedRoutes(navigation.getState()).map(({ name }) => name),
    reported: (type: string) => reported.mock.calls.flatMap(([event]) => (event.type === type ? event : [])),
  };
}

test("a discount on the product comes before one on the order, and leads to the others that have it", async () => {
  const { reported, path } = await open({});
  expect(screen.queryByText("$15 off")).toBeNull();
  expect(reported("automatic_discount_impression")).toEqual([
    expect.objectContaining({
      entityId: "product",
      pageType: "product",
      discountValue: "10",
      discountMinRequirements: "none",
    }),
  ]);
  await fireEvent.press(screen.getByText("10% off"));
  screen.getByText("Only within Canada");
  await fireEvent.press(screen.getByText("Shop these products"));
  await waitFor(() => expect(path().at(-1)).toBe("Store.ProductListing"));
  expect(screen.queryByText("Only within Canada")).toBeNull();
});

test("a discount on the whole order leads nowhere", async () => {
  const { reported } = await open({ product: { offers: [ofOrder] } });
  expect(reported("automatic_discount_impression")).toMatchObject([
    { discountValue: "15.00", discountMinRequirements: "min_purchase_amount" },
  ]);
  await fireEvent.press(screen.getByText("$15 off"));
  screen.getByText("$15 off your order");
  expect(screen.queryByText("Shop these products")).toBeNull();
});

test.each([
  ["what the store gives back and the discount", {}, { cash: true, label: true }],
  ["the discount alone in a web shop's product", { product: { referral: true } }, { label: true }],
  ["the offer that the user's cart is close to, alone", { carts: [cartWith({})] }, { cart: true }],
  [
    "no cart's offer without a bar",
    { carts: [cartWith({ hideProgressBar: true })] },
    { cash: true, label: true },
  ],
  [
    "the code that came with the link",
    { product: { offers: [], referral: true }, params: { discountCode: "WELCOME" } },
    { code: true },
  ],
])("the page shows %s", async (_case, page, expected) => {
  await open(page);
  const shown = {
    cart: screen.queryByTestId("PRODUCT_CART_UPSELL"),
    cash: screen.queryByText("Earn 5%"),
    label: screen.queryByText("10% off"),
    code: screen.queryByText(/WELCOME/),
  };
  expect(Object.entries(shown).flatMap(([name, view]) => (view ? name : []))).toEqual(Object.keys(expected));
});
