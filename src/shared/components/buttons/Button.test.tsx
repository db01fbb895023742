import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { Button, type ButtonProps } from "./Button";
import { getIconButtonSizeInPixels } from "./buttonSizes";
import { IconButton } from "./IconButton";

test.each([
  ["as it stands", {}, 1],
  ["while loading", { loading: true }, 0],
  ["disabled", { disabled: true }, 0],
])("pressed %s", async (_case, state: Pick<ButtonProps, "loading" | "disabled">, presses) => {
  const onPress = jest.fn();
  await render(
    <>
      <Button text="Pay" onPress={onPress} {...state} />
      <IconButton name="cross" accessibilityLabel="Close" onPress={onPress} {...state} />
    </>,
  );
  const expected = { busy: Boolean(state.loading), disabled: Boolean(state.disabled) };
  await userEvent.press(screen.getByRole("button", { name: "Pay", ...expected }));
  await userEvent.press(screen.getByRole("button", { name: "Close", ...expected }));
  expect(onPress).toHaveBeenCalledTimes(2 * presses);
});

test.each([
  ["in the title's place", {}, true],
  ["beside the title", { rightLoadingIndicator: true }, false],
])("a loading button shows its spinner %s", async (_case, props, hidesTitle) => {
  await render(<Button text="Check out" loading {...props} />);
  expect(screen.getAllByTestId("TovoSpinner")).toHaveLength(1);
  screen.getByText("Check out");
  expect(screen.queryByTestId("buttonInvisibleText") !== null).toBe(hidesTitle);
});

test("a press acts and is confirmed, unless the button is disabled", async () => {
  const onPress = jest.fn();
  const onConfirmed = jest.fn();
  const button = (props: Partial<ButtonProps>) => (
    <Button text="Add" onPress={onPress} onPressThenConfirm={{ text: "Added", onConfirmed }} {...props} />
  );
  const { rerender } = await render(button({}));
  await fireEvent.press(screen.getByRole("button", { name: "Add" }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onConfirmed).toHaveBeenCalledTimes(1);

  await rerender(button({ disabled: true }));
  expect(screen.queryByText("Added")).toBeNull();
});

test.each([
  ["l", 44],
  ["xl", 48],
] as const)("an icon button of size %s is %d points across", (size, points) => {
  expect(getIconButtonSizeInPixels(size)).toBe(points);
});
