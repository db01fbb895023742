import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { renderApp } from "@/testing/renderApp";
import { setActive, setInactive } from "./activeSwipeables";
import { SwipeActionButton } from "./SwipeActionButton";
import { SwipeableActions } from "./SwipeableActions";

test("a press on an open row does not reach what lies on it", async () => {
  const open = jest.fn();
  await renderApp(
    <SwipeableActions namespace="feed" id="a">
      <Text onPress={open}>Boots</Text>
    </SwipeableActions>,
  );
  await act(async () => setActive({ namespace: "feed", id: "a", ref: { close: jest.fn() } }));
  await fireEvent.press(screen.getByText("Boots"));
  expect(open).not.toHaveBeenCalled();

  await act(async () => setInactive({ namespace: "feed", id: "a" }));
  await fireEvent.press(screen.getByText("Boots"));
  expect(open).toHaveBeenCalledTimes(1);
});

test("a screen reader finds a closed row's buttons as actions of what lies on it", async () => {
  const remove = jest.fn();
  const activate = jest.fn();
  await renderApp(
    <SwipeableActions
      namespace="feed"
      id="a"
      rightNode={<SwipeActionButton iconName="delete" text="Remove" width={80} onPress={remove} />}
    >
      <Touchable accessibilityActions={[{ name: "activate" }]} onAccessibilityAction={activate}>
        <Text>Boots</Text>
      </Touchable>
    </SwipeableActions>,
  );
  const boots = screen.getByRole("button");
  expect(boots).toHaveTextContent("Boots");
  expect(boots).toHaveProp("accessibilityActions", [
    { name: "activate" },
    { name: "Remove", label: "Remove" },
  ]);
  await fireEvent(boots, "accessibilityAction", { nativeEvent: { actionName: "Remove" } });
  expect([remove, activate].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});
