import { fireEvent, screen } from "@testing-library/react-native";
import { useImperativeHandle } from "react";
import { renderApp } from "@/testing/renderApp";
import { SearchInput } from "./SearchInput";
import { useDelayedAutofocus } from "./useDelayedAutofocus";

test("an input that nobody holds the text of can be filled and cleared", async () => {
  const onChangeText = jest.fn();
  await renderApp(<SearchInput placeholder="Search" onChangeText={onChangeText} />);
  const clear = () => screen.queryByRole("button", { name: "Clear the search" });
  expect(clear()).toBeNull();
  await fireEvent.changeText(screen.getByLabelText("Search"), "boots");
  expect(screen.getByDisplayValue("boots")).toBeOnTheScreen();
  await fireEvent.press(clear() as never);
  expect(screen.getByLabelText("Search")).toHaveDisplayValue("");
  expect(onChangeText.mock.calls).toEqual([["boots"], [""]]);
});

const focus = jest.fn();
function Field({ autoFocus }: { autoFocus: boolean }) {
  useImperativeHandle(useDelayedAutofocus(autoFocus).ref, () => ({ focus }), []);
  return null;
}

test.each([
  [true, 1],
  [false, 0],
])("with autofocus %s at first, a field is focused %i times", async (atFirst, times) => {
  focus.mockClear();
  const { rerender } = await renderApp(<Field autoFocus={atFirst} />);
  await rerender(<Field autoFocus={true} />);
  expect(focus).toHaveBeenCalledTimes(times);
});
