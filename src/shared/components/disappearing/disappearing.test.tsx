import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import type { DisappearingManager } from "./DisappearingManager";
import { DisappearingViewProvider } from "./DisappearingViewProvider";

const managers: Record<string, DisappearingManager> = {};
const Row = ({ itemId, text = itemId }: { itemId: string; text?: string }) => (
  <AppThemeProvider>
    <DisappearingViewProvider itemId={itemId}>
      {({ manager }) => {
        managers[itemId] = manager;
        return <Text>{text}</Text>;
      }}
    </DisappearingViewProvider>
  </AppThemeProvider>
);

test("a frozen item keeps its look, until its row is reused for another item", async () => {
  const { rerender } = await render(<Row itemId="boots" />);
  await act(async () => managers.boots?.freeze());
  await rerender(<Row itemId="boots" text="changed" />);
  screen.getByText("boots");

  await rerender(<Row itemId="socks" />);
  screen.getByText("socks");
  // The boots' removal ends without a view to hide.
  expect(managers.boots?.ref.current).toBeNull();
  const removed = jest.fn();
  await act(async () => managers.boots?.disappear(removed));
  expect(removed).toHaveBeenCalled();
  screen.getByText("socks");
});
