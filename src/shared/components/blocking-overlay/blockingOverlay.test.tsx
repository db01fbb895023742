import { act, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { useBlockingOverlay } from "./useBlockingOverlay";

let overlay: ReturnType<typeof useBlockingOverlay>;
function Page() {
  overlay = useBlockingOverlay();
  return null;
}

test("a blocked app swallows the back button, and shows a spinner when asked to", async () => {
  const register = jest.spyOn(BackHandler, "addEventListener").mockReturnValue({ remove: jest.fn() });
  await renderApp(<Page />);
  await act(async () => overlay.showBlockingOverlay());
  expect(screen.getByTestId("shim")).toBeOnTheScreen();
  const latest = register.mock.lastCall?.[1] as () => boolean;
  expect(latest()).toBe(true);

  await act(async () => overlay.hideBlockingOverlay());
  await act(async () => overlay.showBlockingOverlay({ loadingSpinner: true }));
  expect(screen.queryByTestId("shim")).toBeNull();
  expect(screen.getByTestId("TovoSpinner")).toBeOnTheScreen();
});
