import { fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { QuantityPicker } from "./QuantityPicker";

const change = jest.fn();
beforeEach(() => change.mockClear());
const draw = (props: Partial<Parameters<typeof QuantityPicker>[0]>) =>
  renderApp(<QuantityPicker quantity={2} onQuantityChange={change} {...props} />);
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("buttons and typed digits propose quantities within the bounds", async () => {
  await draw({ quantity: 2, maxQuantity: 3 });
  await press("One more");
  await press("One less");
  await fireEvent.changeText(screen.getByLabelText("Quantity"), "1a2");
  await fireEvent.changeText(screen.getByLabelText("Quantity"), "");
  expect(change.mock.calls).toEqual([
    [3, true],
    [1, true],
    [12, true],
    [0, true],
  ]);
});

test.each([
  ["no more than there are", { quantity: 3, maxQuantity: 3 }, "One more", []],
  ["no less than one", { quantity: 1 }, "One less", []],
  ["nothing while it is busy", { disabled: true }, "One more", []],
  ["the largest number when there are fewer", { quantity: 9, maxQuantity: 4 }, undefined, [[4, false]]],
  ["one in place of none", { quantity: 0 }, undefined, [[1, false]]],
])("proposes %s", async (_case, props, button, expected) => {
  await draw(props);
  if (button) await press(button);
  expect(change.mock.calls).toEqual(expected);
});

test("at the smallest quantity the first button removes", async () => {
  const remove = jest.fn();
  await draw({ quantity: 1, onDelete: remove });
  await press("Remove");
  expect(remove).toHaveBeenCalledTimes(1);
  expect(change).not.toHaveBeenCalled();
});
