import { act, fireEvent, screen } from "@testing-library/react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { renderApp } from "@/testing/renderApp";
import { SnackBarContainer } from "./SnackBarContainer";

test("a snack bar goes when its time is over, and when it was acted on", async () => {
  jest.useFakeTimers();
  const onHide = jest.fn();
  const onCtaPress = jest.fn();
  const payload = { title: "Saved to Summer", ctaText: "View", onCtaPress, duration: 6000 };
  await renderApp(
    <GestureHandlerRootView>
      <SnackBarContainer payload={payload} onHide={onHide} />
    </GestureHandlerRootView>,
  );
  await act(async () => jest.advanceTimersByTime(5999));
  expect(onHide).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(1));
  expect(onHide).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByRole("button", { name: "View" }));
  expect(onCtaPress).toHaveBeenCalledTimes(1);
  await act(async () => jest.advanceTimersByTime(1));
  expect(onHide).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
