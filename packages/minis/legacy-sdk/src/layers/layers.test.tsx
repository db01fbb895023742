import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { Platform } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { Text } from "../basics";
import { BOTTOMSHEET_MAX_Y_OFFSET, restingPlace } from "./bottom-sheet/snapPoints";
import { DatePicker, Modal, ScrollViewBottomSheet } from "./index";

afterEach(() => jest.restoreAllMocks());

test("a modal shows what its children have become, and tells only when the user closes it", async () => {
  const onDismiss = jest.fn();
  const modal = (isOpen: boolean, count: number) => (
    <Modal isOpen={isOpen} onDismiss={onDismiss} headerText="Products">
      <Text>{count} products</Text>
    </Modal>
  );
  const { rerender } = await renderLegacyMini(modal(false, 1));
  expect(screen.queryByText("1 products")).toBeNull();
  await rerender(modal(true, 1));
  await rerender(modal(true, 2));
  expect(screen.getByText("2 products")).toBeOnTheScreen();
  await rerender(modal(false, 2));
  expect(screen.queryByText("2 products")).toBeNull();
  expect(onDismiss).not.toHaveBeenCalled();

  await rerender(modal(true, 3));
  await userEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(screen.queryByText("3 products")).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

describe("a date picker", () => {
  const [first, second, third] = [1, 2, 3].map((day) => new Date(2026, 4, day)) as [Date, Date, Date];
  const onValueChange = jest.fn();
  const onDismiss = jest.fn();
  beforeEach(() => jest.clearAllMocks());

  function Birthday({ value = first }: { value?: Date }) {
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <Text onPress={() => setOpen(true)}>Choose</Text>
        <DatePicker
          isOpen={isOpen}
          value={value}
          iosProps={{ testID: "wheel" }}
          onValueChange={(date) => onValueChange(date)}
          onDismiss={() => {
            onDismiss();
            setOpen(false);
          }}
        />
      </>
    );
  }
  const open = () => fireEvent.press(screen.getByText("Choose"));

  test("in a sheet opens at its value, whatever was spun before", async () => {
    const { rerender } = await renderLegacyMini(<Birthday />);
    const wheel = () => screen.getByTestId("wheel");
    const spin = (date: Date) => fireEvent(wheel(), "change", { nativeEvent: { timestamp: date.getTime() } });
    await open();
    await spin(second);
    await userEvent.press(screen.getByRole("button", { name: "Close" }));
    expect([onDismiss.mock.calls.length, onValueChange.mock.calls.length]).toEqual([1, 0]);

    await rerender(<Birthday value={third} />);
    await open();
    expect(wheel().props.date).toBe(third.getTime());
    await userEvent.press(screen.getByText("OK"));
    await open();
    await spin(second);
    await userEvent.press(screen.getByText("OK"));
    expect(onValueChange.mock.calls).toEqual([[third], [second]]);
    expect(onDismiss).toHaveBeenCalledTimes(3);
  });

  test("in a dialog opens once, and a dialog that was left chooses nothing", async () => {
    jest.replaceProperty(Platform, "OS", "android");
    const openDialog = jest.spyOn(DateTimePickerAndroid, "open").mockReturnValue(undefined);
    const { rerender } = await renderLegacyMini(<Birthday />);
    await open();
    await rerender(<Birthday value={second} />);
    expect(openDialog).toHaveBeenCalledTimes(1);
    await act(async () => openDialog.mock.lastCall?.[0].onDismiss?.());
    expect([onDismiss.mock.calls.length, onValueChange.mock.calls.length]).toEqual([1, 0]);

    await open();
    expect(openDialog.mock.lastCall?.[0].value).toBe(second);
    await act(async () => openDialog.mock.lastCall?.[0].onValueChange?.({} as never, third));
    expect([onDismiss.mock.calls.length, onValueChange.mock.calls]).toEqual([2, [[third]]]);
  });
});

test.each([
  [130, 5000, "lower"],
  [130.5, -5000, "closed"],
  [20, 0, "upper"],
  [20, 900, "lower"],
  [90, -900, "upper"],
  // The flick scrolled the body.
  [0, 5000, "upper"],
])("a sheet let go at %d with the speed %d comes to rest: %s", (offset, velocity, expected) => {
  const places = { upper: 0, lower: 100, closed: BOTTOMSHEET_MAX_Y_OFFSET };
  const rest = restingPlace(offset, velocity, { positionOne: places.upper, positionTwo: places.lower });
  expect(rest).toBe(places[expected as keyof typeof places]);
});

test("a sheet is closed by its cross", async () => {
  const onDismiss = jest.fn();
  const sheet = (title: string) => (
    <ScrollViewBottomSheet variant="header" headerText={title} onDismiss={onDismiss}>
      <Text>Thirty days</Text>
    </ScrollViewBottomSheet>
  );
  const { rerender } = await renderLegacyMini(sheet("Returns"));
  await rerender(sheet("Sending back"));
  expect(screen.getByText("Sending back")).toBeOnTheScreen();
  expect(screen.getByText("Thirty days")).toBeOnTheScreen();
  expect(onDismiss).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
