/*
 * Tests the variant functions by plain calls, and the pickers by rendering them and pressing what
 * is found by role, label or text. The variant tests share one small catalogue, built from texts
 * such as "Red S". Accessible names are therefore part of what is checked: changing a label in a
 * component breaks the tests that look for it.
 */
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { renderMini } from "@/testing/renderMini";
import { findProductVariant } from "./findProductVariant";
import { Picker } from "./Picker";
import { QuantityPicker } from "./QuantityPicker";
import { VariantPicker } from "./VariantPicker";
import { isDefaultVariant, pickerOptionsOf, VariantAvailability, variantForChoice } from "./variants";

/**
 * The order counts: `select` matches words to options by position, and values are rated by the
 * options before theirs.
 */
const productOptions = [
  { name: "Colour", values: ["Red", "Blue", "Green"] },
  { name: "Size", values: ["S", "M"] },
];
/**
 * "Red S" becomes Colour: Red and Size: S.
 */
const select = (text: string) =>
  text.split(" ").map((value, index) => ({ name: productOptions[index]?.name ?? "", value }));
/**
 * The text doubles as the id, so an expectation can name a variant by what it is.
 */
const variant = (text: string, availableForSale = true) => ({
  id: text,
  availableForSale,
  selectedOptions: select(text),
});
// From the red S, neither another colour nor another size alone leads to the blue M. Nobody makes a green one.
const variants = [variant("Red S"), variant("Red M", false), variant("Blue S", false), variant("Blue M")];

test("a value is rated by what is chosen of the options before it", () => {
  // Looking the rating up in the enum turns its number into a name, which makes a failed
  // comparison readable.
  const rated = (index: number, chosen: string) =>
    pickerOptionsOf(productOptions[index] as never, select(chosen), productOptions, variants).map(
      ({ value, availability }) => `${value} ${VariantAvailability[availability]}`,
    );
  // Nothing comes before Colour, so the chosen S does not count: Blue is available thanks to the
  // blue M, although the blue S is sold out. Green has no variant.
  expect(rated(0, "Red S")).toEqual(["Red Available", "Blue Available", "Green Unavailable"]);
  // Size comes after Colour, so only red variants count here, and the red M is sold out.
  expect(rated(1, "Red S")).toEqual(["S Available", "M SoldOut"]);
  expect(rated(1, "Blue S")).toEqual(["S SoldOut", "M Available"]);
});

// The size is kept where the new colour has it, else another variant of that colour is taken. A
// colour without variants gives undefined.
test.each([
  ["Red M", "Blue", "Blue M"],
  // Nobody makes a black M.
  ["Red M", "Black", "Black S"],
  ["Red M", "Green", undefined],
])("from %s, the colour %s leads to %s", (chosen, value, expected) => {
  // The black S is added here alone, so that the shared catalogue keeps its four variants.
  const all = [...variants, variant("Black S")];
  const found = variantForChoice({ name: "Colour", value }, select(chosen), productOptions, all);
  expect(found?.id).toBe(expected);
});

test("a shopper chooses one value after the other", async () => {
  // The sheet closes by a timer after a choice, which the test moves on by hand.
  jest.useFakeTimers();
  const onProductVariantUpdated = jest.fn();
  await renderMini(
    <VariantPicker
      variants={variants}
      productOptions={[...productOptions, { name: "Title", values: ["Default Title"] }]}
      initialSelectedOptions={select("Red S")}
      onProductVariantUpdated={onProductVariantUpdated}
    />,
  );
  const choose = async (option: RegExp, value: string) => {
    // A pattern, because the row's name also holds the chosen value.
    await fireEvent.press(screen.getByRole("button", { name: option }));
    await fireEvent.press(screen.getByRole("radio", { name: value }));
    // Lets the delayed closing run; `act` applies the state changes that it causes.
    await act(async () => jest.advanceTimersByTime(600));
  };
  // The third option has only the default title and gets no row.
  expect(screen.queryByText("Title")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: /Size/ }));
  // The red M exists but is sold out, so from the red S it can't be pressed.
  expect(screen.getByRole("radio", { name: "M, Unavailable" })).toBeDisabled();
  await fireEvent.press(screen.getByRole("button", { name: "Close" }));

  // The blue M takes two steps. Blue with the kept S leads to the blue S, which is reported
  // although sold out; from there M can be chosen.
  await choose(/Colour/, "Blue");
  await choose(/Size/, "M");
  expect(onProductVariantUpdated.mock.calls.map(([{ id }]) => id)).toEqual(["Blue S", "Blue M"]);
  // No radio left means that the sheet has closed.
  expect(screen.queryByRole("radio")).toBeNull();
  // Later tests in the file press with userEvent and expect real time.
  jest.useRealTimers();
});

// Name and values both count: a Title with volumes is a real option, and so is a Size whose value
// happens to be "Default Title".
test.each([
  [{ name: "Title", values: ["Default Title"] }, true],
  [{ name: "Title" }, true],
  [{ name: "Title", values: ["Volume one", "Volume two"] }, false],
  [{ name: "Size", values: ["Default Title"] }, false],
])("%j stands for a product without variants: %p", (option, expected) => {
  expect(isDefaultVariant(option)).toBe(expected);
});

const [a, b] = [{ id: "a" }, { id: "b" }];
// An id that matches nothing falls back to the first variant, even beside a default one. Without
// an id the default decides, null included. Without a list of variants the default is given
// whatever the id.
test.each([
  [{ variants: { nodes: [a, b] } }, "b", b],
  [{ variants: [a, b] }, "b", b],
  [{ variants: [a], defaultVariant: b }, "c", a],
  [{ variants: [a], defaultVariant: null }, undefined, null],
  [{ defaultVariant: b }, "a", b],
  [{ variants: [] }, undefined, null],
])("in %j, the id %s finds %j", (product, id, expected) => {
  // Compares by identity: the product's own object must come back, not a copy.
  expect(findProductVariant(product, id)).toBe(expected);
});

describe("a quantity", () => {
  test("can be typed, and comes back within its bounds", async () => {
    const onQuantityChange = jest.fn();
    // The picker holds no quantity, so a parent has to take each proposal and pass it back for a
    // correction to settle.
    function Line() {
      const [quantity, setQuantity] = useState(5);
      const change = (next: number, byUser: boolean) => {
        onQuantityChange(next, byUser);
        setQuantity(next);
      };
      return <QuantityPicker quantity={quantity} maxQuantity={3} onQuantityChange={change} />;
    }
    await renderMini(<Line />);
    const field = screen.getByLabelText("Quantity");
    await fireEvent.changeText(field, "1a2");
    await fireEvent.changeText(field, "");
    // The 5 is first cut to the maximum of 3. "1a2" loses its letter and proposes 12, which is cut
    // to 3 again. The emptied field counts as 0, which is raised to the default minimum of 1. Only
    // the typed ones are marked as the user's.
    expect(onQuantityChange.mock.calls).toEqual([
      [3, false],
      [12, true],
      [3, false],
      [0, true],
      [1, false],
    ]);
  });

  test("with nothing in stock stays at its smallest", async () => {
    const onQuantityChange = jest.fn();
    // The maximum of 0 lies below the minimum of 1, so the upper bound becomes max(1, 0) = 1. The
    // 1 needs no correction, and since 1 >= 0 the plus is disabled.
    await renderMini(<QuantityPicker quantity={1} maxQuantity={0} onQuantityChange={onQuantityChange} />);
    await userEvent.press(screen.getByRole("button", { name: "Increment quantity" }));
    expect(onQuantityChange).not.toHaveBeenCalled();
  });

  test("of one can be taken out, unless the picker is disabled", async () => {
    const onDelete = jest.fn();
    // The quantity equals the default minimum of 1 and `onDelete` is given, so the delete button
    // stands where the minus would.
    const picker = (disabled: boolean) => (
      <QuantityPicker quantity={1} disabled={disabled} onQuantityChange={jest.fn()} onDelete={onDelete} />
    );
    const { rerender } = await renderMini(picker(true));
    await userEvent.press(screen.getByRole("button", { name: "Delete quantity" }));
    expect(onDelete).not.toHaveBeenCalled();
    await rerender(picker(false));
    await userEvent.press(screen.getByRole("button", { name: "Delete quantity" }));
    expect(onDelete).toHaveBeenCalledTimes(1);
  });
});

test("a picker is open while it is drawn, and tells once what was chosen", async () => {
  const [onValueChange, handleDismiss] = [jest.fn(), jest.fn()];
  const picker = (
    <Picker
      items={[{ value: "S" }, { value: "M" }]}
      selectedValue="S"
      headerText="Size"
      onValueChange={onValueChange}
      handleDismiss={handleDismiss}
    />
  );
  const { rerender } = await renderMini(picker);
  // Drawing again must not open another sheet: with two of them, the search for "M" below would
  // find two matches and fail.
  await rerender(picker);
  await userEvent.press(screen.getByText("M"));
  // The index is the position in `items`, counted from 0.
  expect(onValueChange.mock.calls).toEqual([["M", 1]]);
  expect(handleDismiss).toHaveBeenCalledTimes(1);
  // `handleDismiss` is a mock, so the picker is still mounted: the choice itself has closed the
  // sheet, not the unmounting.
  expect(screen.queryByText("Size")).toBeNull();
});
