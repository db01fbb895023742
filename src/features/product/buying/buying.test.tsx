import { act, fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { renderApp } from "@/testing/renderApp";
import { ProductDetailsPurchaseType } from "./ProductDetailsPurchaseType";

const plan = (id: string, name: string) => ({
  __typename: "SellingPlanAllocation",
  sellingPlan: { __typename: "SellingPlan", id, name },
});
const soap = {
  storefrontProduct: {
    __typename: "StorefrontProduct",
    id: "7",
    title: "Soap",
    requiresSellingPlan: true,
    reze: { __typename: "Reze", id: "1", name: "Skipstone" },
    variants: {
      __typename: "StorefrontProductVariantConnection",
      nodes: [
        {
          __typename: "StorefrontProductVariant",
          id: "70",
          availableForSale: true,
          sellingPlanAllocations: {
            __typename: "SellingPlanAllocationConnection",
            nodes: [plan("monthly", "Every month"), plan("weekly", "Every week")],
          },
        },
      ],
    },
  },
};

const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsPurchaseType />
    <ToastContainer />
  </ProductDetailsProvider>
);
const Stack = createExtendedNativeStackNavigator();
const openPage = (network: Record<string, unknown>) =>
  renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Product.Details" component={Page} initialParams={{ productId: "7" }} />
    </Stack.Navigator>,
    { network: { ProductDetails: soap, ...network } },
  );

test("a product is bought once however often it is pressed, with its plan, and a refusal says what to do", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const { requests } = await openPage({
    CheckoutWithLineItemsCreate: {
      checkoutWithLineItemsCreate: {
        __typename: "CheckoutPayload",
        userErrors: [{ __typename: "UserError", code: "DEVICE_NOT_ELIGIBLE", message: "No" }],
      },
    },
  });
  const button = await screen.findByTestId("BUY_NOW_BUTTON");
  // Both before the page is drawn again.
  await act(async () => {
    await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  });
  await screen.findByRole("link", { name: "Contact support" });
  const sent = requests.filter(({ name }) => name === "CheckoutWithLineItemsCreate");
  expect(sent.map((request) => request.sent.lineItems)).toMatchObject([
    [{ variantId: "70", quantity: 1, sellingPlanId: "monthly" }],
  ]);
  const presses = reported.mock.calls.filter(
    ([event]) => "interactionType" in event && event.interactionType === InteractionType.BuyNowButtonClicked,
  );
  expect(presses).toHaveLength(1);
});

test("everything that is wrong with what went into the cart is told", async () => {
  const warning = (message: string) => [{ __typename: "CartWarning", code: "NEWER", message }];
  const line = {
    __typename: "CartLine",
    id: "line",
    quantity: 1,
    productVariant: { __typename: "StorefrontProductVariant", id: "70" },
    warnings: warning("Only one is left"),
  };
  await openPage({
    CartLineItemAdd: {
      cartLineItemAdd: {
        __typename: "CartPayload",
        cart: {
          __typename: "Cart",
          id: "cart",
          reze: { __typename: "Reze", id: "1" },
          lines: { __typename: "CartLineConnection", nodes: [line] },
          warnings: warning("The discount has ended"),
        },
        userErrors: [],
      },
    },
  });
  await fireEvent.press(await screen.findByTestId("ADD_TO_CART_BUTTON"));
  await screen.findByText("The discount has ended\nOnly one is left");
});

test("who buys at once at a store with a checkout of its own hears that it opens there", async () => {
  await openPage({
    CheckoutMethod: { checkoutMethod: { __typename: "CheckoutMethod", name: "web", flow: null } },
  });
  const button = await screen.findByHintText("Opens the store’s own page");
  expect(button).toBe(screen.getByTestId("BUY_NOW_BUTTON"));
});
