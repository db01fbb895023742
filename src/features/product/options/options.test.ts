import { OptionsTree } from "@/features/product/data/optionsTree";
import type { ProductVariantFragment } from "@/features/product/data/product.generated";
import { moveSelectedValueIntoView, type ProductOption, pickerOptionsOf } from "./pickerOptions";
import { getNumberOfOptionsToRender } from "./pillWidths";

const option = (name: string, ...values: string[]) => ({ name, values }) as unknown as ProductOption;
const color = option("Color", "Red", "Blue");
const size = option("Size", "S", "M", "L");
const select = (text: string) => {
  const [first = "", second = ""] = text.split(" ");
  return [
    { name: "Color", value: first },
    { name: "Size", value: second },
  ];
};
const variant = (id: string, text: string, availableForSale = true) =>
  ({ id, availableForSale, selectedOptions: select(text) }) as unknown as ProductVariantFragment;

// Nobody makes a blue L; the blue M has to be asked for.
const tree = OptionsTree.decode("0:0 0:1 0:2 1:0 1:1", [color, size]).withVariants([
  variant("1", "Red S"),
  variant("2", "Red M", false),
  variant("3", "Red L"),
  variant("4", "Blue S"),
]);

test("a value is rated for what is chosen of the other options", () => {
  const rated = (chosen: string) =>
    pickerOptionsOf(size, tree, select(chosen)).map(({ availability }) => availability);
  expect(rated("Red S")).toEqual([2, 1, 2]);
  expect(rated("Blue S")).toEqual([2, 2, 0]);
});

test.each(["0:9", "0", "x:0"])("combinations that don't fit the options are refused: %s", (encoded) => {
  expect(() => OptionsTree.decode(encoded, [color, size])).toThrow();
});

const named = (...values: string[]) => values.map((value) => ({ value }));
test.each([
  ["short words in one row", named("S", "M", "L", "XL"), 4],
  ["twenty sizes in two rows", named(...Array.from({ length: 20 }, (_, index) => String(28 + index))), 12],
])("as many pills as fit: %s", (_case, options, expected) => {
  expect(getNumberOfOptionsToRender(options, 350)).toBe(expected);
});

test("a value from further down takes the last place that shows", () => {
  const options = named("a", "b", "c", "d");
  const order = (persistedSwatch?: string) =>
    moveSelectedValueIntoView({ options, limit: 2, persistedSwatch })
      .map(({ value }) => value)
      .join("");
  expect([order("d"), order("b"), order("z"), order()]).toEqual(["adbc", "abcd", "abcd", "abcd"]);
});
