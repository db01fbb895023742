import { NavigationContext, NavigationRouteContext, useNavigation, useRoute } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { createGestureController, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { useKeyboardState } from "react-native-keyboard-controller";
import { isSwipedAway } from "@/core/theme/swipeAway";
import { renderMini } from "@/testing/renderMini";
import { useReportInteraction } from "../host";
import { Text } from "../views";
import { draggedTo } from "./modalMotion";
import { type SheetOptions, useSheet } from "./useSheet";

const screenInFront = { getState: () => ({ index: 0, routes: [{ name: "Board" }] }), goBack: jest.fn() };

let showSheet: ReturnType<typeof useSheet>;
function Page() {
  showSheet = useSheet();
  return <Text>The page</Text>;
}

async function openPage() {
  const mini = await renderMini(
    <NavigationContext value={screenInFront as never}>
      <NavigationRouteContext value={{ key: "board", name: "Board" }}>
        <Page />
      </NavigationRouteContext>
    </NavigationContext>,
  );
  const openSheet = (name: string, options?: SheetOptions) =>
    act(async () => ({ dismiss: showSheet(() => <Text>{name}</Text>, options) }));
  return { ...mini, openSheet };
}

let backHandlers: (() => boolean)[] = [];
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
const pressBack = () => act(async () => backHandlers.some((handler) => handler()));
/** A modal can be dragged once it is measured. */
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

test.each([
  ["the cross", () => fireEvent.press(screen.getByRole("button", { name: "Close" }))],
  ["a press beside it", pressBeside],
  ["the back button", pressBack],
  ["a swipe", swipeDown],
])("%s closes a sheet, which tells of it once", async (_case, close) => {
  const { openSheet } = await openPage();
  const onCancel = jest.fn();
  const { dismiss } = await openSheet("Sizes", { onCancel });
  await close();
  expect(screen.queryByText("Sizes")).toBeNull();
  await act(async () => dismiss());
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test("of two sheets the upper one is read aloud, then the lower one, then the page", async () => {
  const { openSheet } = await openPage();
  await openSheet("Sizes");
  await openSheet("Colours");
  for (const readable of ["Colours", "Sizes", "The page"]) {
    for (const text of ["Colours", "Sizes", "The page"]) {
      expect(Boolean(screen.queryByText(text))).toBe(text === readable);
    }
    await pressBack();
  }
  expect(await pressBack()).toBe(false);
});

test("with the keyboard open, a press beside a sheet and a swipe close only that", async () => {
  const keyboard = { isVisible: true, height: 300 };
  jest.mocked(useKeyboardState).mockReturnValue(keyboard);
  const { openSheet } = await openPage();
  await openSheet("Your name");
  await pressBeside();
  await swipeDown();
  expect(screen.getByText("Your name")).toBeOnTheScreen();
  jest.mocked(useKeyboardState).mockReturnValue({ ...keyboard, isVisible: false });
});

test("a sheet steers the screen that has opened it", async () => {
  function Content() {
    const navigation = useNavigation();
    const reportInteraction = useReportInteraction();
    const press = () => {
      reportInteraction({ interactionType: "pressed" });
      navigation.goBack();
    };
    return <Text onPress={press}>Back from {useRoute().name}</Text>;
  }
  const { calls } = await openPage();
  await act(async () => void showSheet(() => <Content />));
  await fireEvent.press(screen.getByText("Back from Board"));
  expect(screenInFront.goBack).toHaveBeenCalledTimes(1);
  expect(calls).toEqual([
    { action: "reportInteraction", parameters: { pageValue: "Board", interactionType: "pressed" } },
  ]);
});

test("a modal gives way upwards only if it may, and leaves when it is let go far or fast enough", () => {
  expect([draggedTo(40), draggedTo(-40), draggedTo(-40, true)]).toEqual([40, 0, -8]);
  expect([isSwipedAway(60, 0), isSwipedAway(61, 0), isSwipedAway(10, 600)]).toEqual([false, true, true]);
});
