/*
 * Works the bundle carousels through their pickers and buttons as a shopper would, and compares
 * the callbacks with what the cards show. The last test counts the pictures of a collage below and
 * above its limit.
 */
import { screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Collage } from "./Collage";
import { BundleProductsCarousel, BundleProductsQuantityCarousel } from "./index";

/**
 * Id and size are the same text, so the ids in the expected results read as sizes.
 */
const variantOf = (id: string) => ({
  id,
  availableForSale: true,
  selectedOptions: [{ name: "Size", value: id }],
});
const variants = ["S", "M", "L"].map(variantOf);
const product = {
  id: "shirt",
  title: "Shirt",
  options: [{ name: "Size", values: ["S", "M", "L"] }],
  variants,
  // A copy, as it comes from the server.
  defaultVariant: variantOf("M"),
};
const press = (name: string | RegExp) => userEvent.press(screen.getByRole("button", { name }));
/**
 * The picker's button has a name that begins with the option, whatever size follows. The picker
 * has to be closed before the card's own buttons are pressed.
 */
const choose = async (value: string) => {
  await press(/^Size/);
  await userEvent.press(screen.getByRole("radio", { name: value }));
  await press("Close");
};

test("a bundle holds the size that the card shows", async () => {
  const bundle: string[] = [];
  await renderLegacyMini(
    <BundleProductsCarousel
      products={[product]}
      rezeId="reze"
      onProductAddedToBundle={(_, { id }) => bundle.push(`+${id}`)}
      onProductRemovedFromBundle={(_, { id }) => bundle.push(`-${id}`)}
    />,
  );
  await choose("S");
  // The card now shows S, but nothing is in the bundle yet, so nothing is reported.
  expect(bundle).toEqual([]);
  await press("Add");
  await choose("L");
  // L is already the chosen one, so this adds nothing to the list.
  await choose("L");
  await press("Remove");
  await press("Add");
  expect(bundle).toEqual(["+S", "-S", "+L", "-L", "+L"]);
});

test("quantities come with the product's position, also beside one that can't be had", async () => {
  const onProductVariantUpdated = jest.fn();
  await renderLegacyMini(
    <BundleProductsQuantityCarousel
      products={[{ ...product, id: "trousers", variants: [], defaultVariant: null }, product]}
      rezeId="reze"
      title=""
      onProductVariantUpdated={onProductVariantUpdated}
    />,
  );
  await press("Add product");
  // Position 1 is the shirt's, although the trousers before it draw no card. M comes first as the
  // product's default.
  expect(onProductVariantUpdated.mock.calls).toEqual([[variants[1], 1, 1]]);
  // An empty title stays empty, because the default only replaces undefined.
  expect(screen.queryByText("Bundle and Save")).toBeNull();
});

test("a collage has room for four, and says how many more there are", async () => {
  const urls = Array.from({ length: 7 }, (_, index) => `https://pictures.example/${index}`);
  const { rerender } = await renderLegacyMini(<Collage images={urls.slice(0, 4)} size={104} />);
  expect(screen.getAllByTestId("collage-image")).toHaveLength(4);
  await rerender(<Collage images={urls} size={104} />);
  expect(screen.getAllByTestId("collage-image")).toHaveLength(3);
  // Three pictures are shown, so seven leave four.
  expect(screen.getByText("+4")).toBeOnTheScreen();
});
