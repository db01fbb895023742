import { fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { createRef, useState } from "react";
import { AccessibilityInfo, type TextInputInstance } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { Checkbox } from "./Checkbox";
import { applyMask, caretAfterEdit, digitsAfterEdit } from "./mask";
import { PasscodeInput } from "./PasscodeInput";
import { SelectorRow } from "./SelectorRow";
import { TextField, type TextFieldProps } from "./TextField";

const DATE = "[0000]-[00]-[00]";

function Field({ start = "", onChangeText, ...props }: Partial<TextFieldProps> & { start?: string }) {
  const [value, setValue] = useState(start);
  const change = (text: string) => {
    setValue(text);
    onChangeText?.(text);
  };
  return <TextField label="Birthday" {...props} value={value} onChangeText={change} />;
}

test.each([
  ["", "19", "19"],
  ["1990", "19900", "19900"],
  ["1990-0", "1990-", "1990"],
  ["1990-01-02", "199001-02", "1990102"],
  ["1990-01-02", "1990-01-023", "19900102"],
  ["", "02.01.1990", "02011990"],
])("a masked text of %p turned into %p holds the digits %p", (before, after, digits) => {
  expect(digitsAfterEdit(DATE, before, after)).toBe(digits);
  expect(applyMask(DATE, digits).replace(/\D/g, "")).toBe(digits);
});

test.each([
  ["1990-01-02", "19950-01-02", 4, 4],
  ["1990-01", "19905-01", 5, 6],
  ["1990-01-02", "199001-02", 4, 3],
  ["1990-01-02", "1990-1-02", 5, 4],
])("a masked text of %p turned into %p keeps its caret: %i becomes %i", (before, after, caret, place) => {
  expect(caretAfterEdit(DATE, before, after, caret)).toBe(place);
});

test("a masked field shows the mask's signs and tells the digits alone", async () => {
  const changed = jest.fn();
  await renderApp(<Field mask={DATE} onChangeText={changed} />);
  await userEvent.type(screen.getByLabelText("Birthday"), "199001");
  expect(changed).toHaveBeenLastCalledWith("199001");
  expect(screen.getByDisplayValue("1990-01")).toBeOnTheScreen();
});

test("an empty field shows its label as placeholder, but never to a screen reader", async () => {
  const { unmount } = await renderApp(<Field />);
  expect(screen.getByPlaceholderText("Birthday")).toBeOnTheScreen();
  await unmount();

  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  await renderApp(<Field />);
  await waitFor(() => expect(screen.queryByPlaceholderText("Birthday")).toBeNull());
  expect(screen.getByText("Birthday", { includeHiddenElements: true })).toBeOnTheScreen();
});

test("the clear button is there while there is something to clear", async () => {
  await renderApp(<Field start="old" error="Too old" />);
  const field = screen.getByLabelText("Birthday");
  expect(screen.queryByTestId("clear-button")).toBeNull();
  await fireEvent(field, "focus");
  await userEvent.press(screen.getByRole("button", { name: "Clear Birthday" }));
  expect(field).toHaveProp("value", "");
  expect(screen.queryByTestId("clear-button")).toBeNull();
  expect(screen.getByText("Too old")).toBeOnTheScreen();
});

test("a disabled field can't be cleared", async () => {
  await renderApp(<Field start="old" disabled includeClearButton="always" />);
  expect(screen.queryByTestId("clear-button")).toBeNull();
});

test("a submitted field hands the focus on and keeps the keyboard", async () => {
  const focus = jest.fn();
  const submitted = jest.fn();
  await renderApp(<Field nextFocusableInput={{ focus, blur: jest.fn() }} onSubmitEditing={submitted} />);
  const field = screen.getByLabelText("Birthday");
  expect(field).toHaveProp("blurOnSubmit", false);
  await fireEvent(field, "submitEditing");
  expect(focus).toHaveBeenCalledTimes(1);
  expect(submitted).toHaveBeenCalledTimes(1);
});

test("the return key begins a new line in a field of several", async () => {
  await renderApp(<Field multiline />);
  expect(screen.getByLabelText("Birthday")).not.toHaveProp("blurOnSubmit");
});

test("the reference of a field reaches its input", async () => {
  const ref = createRef<TextInputInstance>();
  await renderApp(<Field ref={ref} mask={DATE} />);
  expect(ref.current).toHaveProperty("focus");
});

test("a pasted code is told once, without what stood between its digits", async () => {
  const filled = jest.fn();
  await renderApp(<PasscodeInput onCodeFilled={filled} />);
  const input = screen.getByLabelText("Code of 6 digits");
  await fireEvent.changeText(input, "12");
  expect(filled).not.toHaveBeenCalled();
  await fireEvent.changeText(input, "123 456");
  expect(filled.mock.calls).toEqual([["123456"]]);
  // The next digit begins another code.
  await fireEvent.changeText(input, "1234567");
  expect(input.props.value).toBe("7");
});

test("a checkbox asks for the opposite of what it shows", async () => {
  const changed = jest.fn();
  await renderApp(<Checkbox label="News" checked onChange={changed} />);
  await userEvent.press(screen.getByRole("checkbox", { name: "News", checked: true }));
  expect(changed).toHaveBeenCalledWith(false);
});

test("an option that is sold out can be chosen, one that is loading cannot", async () => {
  const chosen = jest.fn();
  await renderApp(
    <>
      <SelectorRow label="L" rightLabel="Sold out" inactive selected onPress={() => chosen("L")} />
      <SelectorRow loading testID="loading" onPress={() => chosen("loading")} />
    </>,
  );
  await userEvent.press(screen.getByRole("radio", { name: "L, Sold out", checked: true }));
  await userEvent.press(screen.getByTestId("loading"));
  expect(chosen.mock.calls).toEqual([["L"]]);
});
