import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderScreen } from "@/testing/renderScreen";
import { NotificationStack } from "./NotificationStack";

const show = fakeVisibility();

test("each notice counts as seen once, however often the stack is opened", async () => {
  const seen: string[] = [];
  const notifications = ["first", "last"].map((id) => ({ id, title: id, onImpression: () => seen.push(id) }));
  await renderScreen(
    <VirtualizedTrackingProvider>
      <NotificationStack notifications={notifications} />
    </VirtualizedTrackingProvider>,
  );
  await show(1);
  expect(seen).toEqual(["first"]);
  for (const _ of ["opened", "opened again"]) {
    await fireEvent.press(screen.getByLabelText(/Show all 2 notices/));
    await show(1);
    await fireEvent.press(screen.getByText("Show less"));
    await waitFor(() => expect(screen.queryByText("Show less")).toBeNull());
  }
  expect(seen).toEqual(["first", "last"]);
});
