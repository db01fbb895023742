import { fireEvent, screen } from "@testing-library/react-native";
import { ProductDetailsPurchaseType } from "@/features/product/buying/ProductDetailsPurchaseType";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { renderApp } from "@/testing/renderApp";
import { ProductDetailsVariantPicker } from "./ProductDetailsVariantPicker";

const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsVariantPicker />
    <ProductDetailsPurchaseType />
  </ProductDetailsProvider>
);
const Stack = createExtendedNativeStackNavigator();

const sizes = Array.from({ length: 20 }, (_, index) => `W${24 + index}`);
const variant = (id: string, size: string, color: string) => ({
  __typename: "StorefrontProductVariant",
  id,
  availableForSale: true,
  selectedOptions: [
    { __typename: "StorefrontProductVariantSelectedOption", name: "Size", value: size },
    { __typename: "StorefrontProductVariantSelectedOption", name: "Color", value: color },
  ],
});

// There is no W25 in Moss.
const open = (variantId: string) =>
  renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Product.Details" component={Page} initialParams={{ productId: "7", variantId }} />
    </Stack.Navigator>,
    {
      network: {
        ProductDetails: {
          storefrontProduct: {
            __typename: "StorefrontProduct",
            id: "7",
            reze: { __typename: "Reze", id: "1" },
            encodedVariantExistence: "0:0 0:1 1:0 19:0",
            options: [
              { __typename: "StorefrontProductVariantOption", name: "Size", values: sizes },
              { __typename: "StorefrontProductVariantOption", name: "Color", values: ["Sand", "Moss"] },
            ],
            variants: {
              __typename: "StorefrontProductVariantConnection",
              nodes: [
                variant("70", "W24", "Sand"),
                variant("71", "W24", "Moss"),
                variant("72", "W25", "Sand"),
                variant("73", "W43", "Sand"),
              ],
            },
          },
        },
      },
    },
  );

const chosen = () =>
  screen
    .getAllByTestId(/^option-/)
    .filter(({ props }) => props.accessibilityState?.selected)
    .map(({ props }) => props.testID);
const cartButton = () => screen.getByTestId("ADD_TO_CART_BUTTON");

test("a combination that nobody makes stays as it was chosen, and can't be bought", async () => {
  await open("72");
  await fireEvent.press(await screen.findByTestId("option-Moss"));
  expect(chosen()).toEqual(["option-W25", "option-Moss"]);
  expect(cartButton()).toBeDisabled();
  expect(cartButton()).toHaveTextContent("Not available");

  await fireEvent.press(screen.getByTestId("option-W24"));
  expect(chosen()).toEqual(["option-W24", "option-Moss"]);
  expect(cartButton()).toBeEnabled();
});

test("the size that a link chooses is shown, and stays in its place when another is chosen", async () => {
  await open("73");
  await screen.findByTestId("option-W43");
  expect(chosen()).toEqual(["option-W43", "option-Sand"]);
  await fireEvent.press(screen.getByTestId("option-W25"));
  expect(chosen()).toEqual(["option-W25", "option-Sand"]);
  screen.getByTestId("option-W43");
});
