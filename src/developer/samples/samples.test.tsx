import { screen } from "@testing-library/react-native";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { ProductDetailsVariantPicker } from "@/features/product/options/ProductDetailsVariantPicker";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { renderApp } from "@/testing/renderApp";
import { createRawStorefrontProduct } from "./products";
import { createVariantsAndOptions, createVariantsFromOptionPermutations } from "./productVariants";

const size = { name: "Size", values: ["S", "M"] };
const color = { name: "Color", values: ["Sand", "Moss", "Ink"] };
const fit = { name: "Fit", values: ["Slim", "Wide"] };

test.each([
  ["one option", [size], ["S", "M"]],
  ["two", [size, color], ["S Sand", "S Moss", "S Ink", "M Sand", "M Moss", "M Ink"]],
  [
    "three",
    [size, fit, { name: "Length", values: ["30", "32"] }],
    ["S Slim 30", "S Slim 32", "S Wide 30", "S Wide 32", "M Slim 30", "M Slim 32", "M Wide 30", "M Wide 32"],
  ],
  ["none", [], []],
  ["more than a page has", [size, color, fit, { name: "Length", values: ["30"] }], []],
])("variants of %s come in the order of its values", (_case, options, expected) => {
  const variants = createVariantsFromOptionPermutations(options);
  expect(variants.map((each) => each.selectedOptions?.map(({ value }) => value).join(" "))).toEqual(expected);
});

const Stack = createExtendedNativeStackNavigator();
const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsVariantPicker />
  </ProductDetailsProvider>
);

test("a sample answers a product's page, which offers its options", async () => {
  const sample = createVariantsAndOptions({ numOptionTypes: 1 });
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Product.Details" component={Page} initialParams={{ productId: "7" }} />
    </Stack.Navigator>,
    { network: { ProductDetails: { storefrontProduct: createRawStorefrontProduct({ id: "7" }, sample) } } },
  );
  for (const value of sample.options[0]?.values ?? []) await screen.findByTestId(`option-${value}`);
});
