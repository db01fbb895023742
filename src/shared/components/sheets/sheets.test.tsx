import { signal } from "@preact/signals-react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { createGestureController, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { useKeyboardState } from "react-native-keyboard-controller";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { isSwipedAway } from "@/core/theme/swipeAway";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useDismissAllModals } from "@/shared/components/modal/useModal";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { useListSheet } from "./useListSheet";
import { type SheetOptions, useSheet } from "./useSheet";

const pageView = signal("first page");

/** What a page opens its overlays with. */
const useTools = () => ({
  showSheet: useSheet({ dismissOnNavigation: true }),
  openListSheet: useListSheet(),
  dismissAllModals: useDismissAllModals(),
  ...useAlert(),
});
type Tools = ReturnType<typeof useTools>;

let tools: Tools;
function Page() {
  tools = useTools();
  return <Text>The page</Text>;
}

async function openPage() {
  await renderApp(
    <CurrentPageContext value={{ ...DEFAULT_CURRENT_PAGE_CONTEXT, pageViewUuidSignal: pageView }}>
      <Page />
    </CurrentPageContext>,
  );
  const does = <Result,>(open: (tools: Tools) => Result) => act(async () => open(tools));
  const openSheet = (name: string, options?: SheetOptions) =>
    does(({ showSheet }) => ({ dismiss: showSheet(() => <Text>{name}</Text>, options) }));
  return { does, openSheet };
}

let backHandlers: (() => boolean | undefined)[] = [];
beforeEach(() => {
  backHandlers = [];
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, handler) => {
    const ask = handler as () => boolean;
    backHandlers = [ask, ...backHandlers];
    const remove = () => {
      backHandlers = backHandlers.filter((other) => other !== ask);
    };
    return { remove };
  });
});
const pressBack = () => act(async () => void backHandlers.some((handler) => handler()));
/** A modal comes in once it is measured. */
const comeIn = () =>
  fireEvent(screen.getByTestId("ModalContent"), "layout", { nativeEvent: { layout: { height: 300 } } });

async function pressBeside() {
  await comeIn();
  await fireEvent.press(screen.getByTestId("ModalBackdrop"));
}

async function swipeDown() {
  await comeIn();
  await act(async () => {
    const finger = createGestureController(getByGestureTestId("ModalPan"));
    finger.begin();
    finger.activate();
    finger.update({ translationY: 80 });
    finger.end({ translationY: 80, velocityY: 0 });
  });
}

async function swipeDownWithKeyboard() {
  const keyboard = { isVisible: true, height: 300 };
  jest.mocked(useKeyboardState).mockReturnValue(keyboard);
  await swipeDown();
  jest.mocked(useKeyboardState).mockReturnValue({ ...keyboard, isVisible: false });
}

/** The second tap comes before anything is drawn anew. */
async function doubleTap(name: string) {
  const button = screen.getByRole("button", { name });
  await act(async () => {
    await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  });
}

test.each([
  ["a press beside it", "onBackdropPress", pressBeside],
  ["the back button", "onBackButtonPress", pressBack],
  ["a swipe", "onSwipeDismiss", swipeDown],
])("%s cancels a sheet once", async (_case, listener, close) => {
  const { openSheet } = await openPage();
  const calls: string[] = [];
  await openSheet("Sizes", {
    [listener]: () => calls.push(listener),
    onCancel: () => calls.push("onCancel"),
    onDismiss: () => calls.push("onDismiss"),
  });
  await close();
  expect(screen.queryByText("Sizes")).toBeNull();
  expect(calls).toEqual(["onCancel", listener, "onDismiss"]);
});

test("a sheet closed twice by its page tells once that it has gone, and was not cancelled", async () => {
  const { openSheet } = await openPage();
  const onDismiss = jest.fn();
  const onCancel = jest.fn();
  const { dismiss } = await openSheet("Sizes", { onCancel, onDismiss });
  await act(async () => {
    dismiss();
    dismiss();
  });
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onCancel).not.toHaveBeenCalled();
});

test("with the keyboard open, a press beside closes only that, and a swipe closes both without cancelling", async () => {
  const keyboard = { isVisible: true, height: 300 };
  jest.mocked(useKeyboardState).mockReturnValue(keyboard);
  const { openSheet } = await openPage();
  const onCancel = jest.fn();
  await openSheet("Your name", { avoidKeyboard: true, onCancel });
  await pressBeside();
  expect(screen.getByText("Your name")).toBeOnTheScreen();
  await swipeDown();
  expect(screen.queryByText("Your name")).toBeNull();
  expect(onCancel).not.toHaveBeenCalled();
  jest.mocked(useKeyboardState).mockReturnValue({ ...keyboard, isVisible: false });
});

let isBroken = true;
function Sizes() {
  if (isBroken) throw new Error("broken");
  return <Text>Sizes</Text>;
}

test("content that breaks leaves the app and a second try", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { does } = await openPage();
  await does(({ showSheet }) => void showSheet(() => <Sizes />));
  expect(screen.getByText("The page", { includeHiddenElements: true })).toBeOnTheScreen();
  isBroken = false;
  await fireEvent.press(screen.getByRole("button", { name: "Try to load this again" }));
  expect(screen.getByText("Sizes")).toBeOnTheScreen();
});

test("every sheet closes when the user goes to another page", async () => {
  const { openSheet } = await openPage();
  await openSheet("Sizes");
  await openSheet("Colours");
  await act(async () => {
    pageView.value = "second page";
  });
  expect(screen.queryByText("Sizes", { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByText("Colours", { includeHiddenElements: true })).toBeNull();
});

test("an alert covers the sheet beneath it, and the back button closes one at a time", async () => {
  const { does, openSheet } = await openPage();
  const onCancel = jest.fn();
  await openSheet("Sizes");
  await does(({ showAlert }) => showAlert({ title: "Leave?", positiveText: "Yes", onCancel }));
  expect(screen.queryByText("Sizes")).toBeNull();
  expect(screen.queryByText("The page")).toBeNull();

  await pressBack();
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Leave?")).toBeNull();
  expect(screen.getByText("Sizes")).toBeOnTheScreen();

  await does(({ showAlert }) => showAlert({ title: "Leave?" }));
  await does(({ dismissAllModals }) => dismissAllModals());
  expect(screen.getByText("The page")).toBeOnTheScreen();
});

test.each([
  ["a press beside it", pressBeside],
  ["a swipe", swipeDown],
  ["a swipe that closes the keyboard, too,", swipeDownWithKeyboard],
])("%s answers an alert with its cancel", async (_case, close) => {
  const { does } = await openPage();
  const onCancel = jest.fn();
  await does(({ showAlert }) => showAlert({ title: "Try again?", positiveText: "Yes", onCancel }));
  await close();
  expect(screen.queryByText("Try again?")).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test("an alert's button runs its action, if it has one, and closes the alert", async () => {
  const { does } = await openPage();
  const onDestructive = jest.fn();
  const alert = { title: "Delete it?", cancelText: "Keep", destructiveText: "Delete", onDestructive };
  await does(({ showAlert }) => showAlert(alert));
  await doubleTap("Delete");
  expect(onDestructive).toHaveBeenCalledTimes(1);
  await does(({ showAlert }) => showAlert(alert));
  await fireEvent.press(screen.getByRole("button", { name: "Keep" }));
  expect(screen.queryByText("Delete it?")).toBeNull();
});

test("a row of a list sheet closes it and acts; the header and the footer can close a sheet too", async () => {
  const { does, openSheet } = await openPage();
  const onPress = jest.fn();
  const rows = [
    { text: "Archive", onPress },
    { text: "Share", onPress, disabled: true },
  ];
  await does(({ openListSheet }) => openListSheet(rows, { header: { title: "More" } }));
  await fireEvent.press(screen.getByRole("button", { name: "Share" }));
  expect(onPress).not.toHaveBeenCalled();
  await doubleTap("Archive");
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("More")).toBeNull();

  await openSheet("Sizes", { header: {} });
  await fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(screen.queryByText("Sizes")).toBeNull();

  const primaryButton = { text: "Done", onPress, dismissModalOnPress: true };
  await openSheet("Sizes", { footer: { primaryButton } });
  await doubleTap("Done");
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(screen.queryByText("Sizes")).toBeNull();
});

test.each([
  [60, 0, false],
  [61, 0, true],
  [40, 200, false],
  [20, 600, true],
  [100, -600, false],
])("a sheet let go %d points down at speed %d leaves: %s", (offset, velocity, leaves) => {
  expect(isSwipedAway(offset, velocity)).toBe(leaves);
});
