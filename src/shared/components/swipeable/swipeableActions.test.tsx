import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { setActive, setInactive } from "./activeSwipeables";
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
