/*
 * Renders the bundle from raw extension data and checks the title and the line item's attribute as
 * products are added. The fixture has five products with three variants each and two discount
 * tiers, so preparing the data, choosing the default variant and computing the discount are all
 * exercised together. The last test goes through the settings for which no bundle may show.
 */
import { screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Render } from "./Render";

const variant = (id: number, size: string, availableForSale = true) => ({
  node: {
    id: `gid://corvane/ProductVariant/${id}`,
    price: { amount: `${id}.00`, currencyCode: "USD" },
    availableForSale,
    selectedOptions: [{ name: "Size", value: size }],
  },
});
/** With the variants 10 (not in the bundle), 11 (sold out) and 12, or so on. */
const product = (place: number) => ({
  id: `gid://corvane/Product/${place}`,
  title: `Product ${place}`,
  options: [],
  variants: {
    edges: [variant(10 * place, "S"), variant(10 * place + 1, "M", false), variant(10 * place + 2, "L")],
  },
});
/**
 * Places count from 1 and positions from 0: the product at position 4 is number 5, with the
 * variants 50, 51 and 52.
 */
const places = [1, 2, 3, 4, 5];
/**
 * The first variant of each product is left out of `vrts`, and the second is sold out, so the
 * third becomes the default.
 */
const config = {
  dsts: [
    { q: 1, d: 5 },
    { q: 3, d: 12.5 },
  ],
  prts: places.map((place) => ({ i: place, vrts: [10 * place + 1, 10 * place + 2] })),
};
const dataWith = (value: string, availableForSale = true) => ({
  product: {
    availableForSale,
    velmoraBundleProducts: { references: { nodes: places.map(product) } },
    velmoraBundleConfig: { value },
  },
  reze: { id: "gid://corvane/Reze/1" },
});

test("what is chosen goes along with the line, and the title tells the discount", async () => {
  const attached: string[] = [];
  await renderLegacyMini(<Render extensionData={dataWith(JSON.stringify(config))} />, {
    actions: {
      // Keeps each value that is sent, in order, so a superfluous update would show up as an extra
      // entry.
      async updateLineItemAttributes({ lineItemAttributes }) {
        attached.push(...lineItemAttributes.map(({ value }) => value));
        return { ok: true, data: null };
      },
    },
  });
  const press = (name: string, position: number) =>
    userEvent.press(screen.getAllByRole("button", { name })[position] as never);
  // Prices are numbers here although the fixture has them as text: "52.00" is sent as 52.
  const line = (...ids: number[]) =>
    JSON.stringify(ids.map((id) => ({ id: `gid://corvane/ProductVariant/${id}`, price: id })));

  screen.getByText("Add products to unlock up to 12.5% off!");
  expect(attached).toEqual([]);

  await press("Add product", 4);
  screen.getByText("You've got 5% off! Add more - get 12.5% off!");
  await press("Add product", 3);
  await press("Add product", 0);
  screen.getByText("Congrats! 12.5% off with 3 products in your cart!");
  // Product 1 was added last but comes first, because the first three positions have their place
  // from the start, while 4 and 3 follow in the order of choosing.
  expect(attached).toEqual([line(52), line(52, 42), line(12, 52, 42)]);
});

test.each([
  ["can't be read", dataWith("{")],
  ["take nothing off", dataWith('{"dsts":[],"prts":[]}')],
  ["are for a product that is sold out", dataWith(JSON.stringify(config), false)],
])("there is no bundle where its settings %s", async (_, extensionData) => {
  await renderLegacyMini(<Render extensionData={extensionData} />);
  expect(screen.queryByText("Product 1")).toBeNull();
});
