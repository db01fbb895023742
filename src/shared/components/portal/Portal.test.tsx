import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Portal } from "./Portal";
import { PortalDestination } from "./PortalDestination";

test("a destination shows what was drawn last, also before it came, until a portal goes", async () => {
  const portal = (text: string) => (
    <Portal into="sky">
      <Text>{text}</Text>
    </Portal>
  );
  const { unmount } = await render(portal("Confetti"));
  await render(<PortalDestination name="sky" />);
  expect(screen.getByText("Confetti")).toBeOnTheScreen();
  const other = await render(portal("Stars"));
  await render(<PortalDestination name="sky" />);
  expect(screen.getByText("Stars")).toBeOnTheScreen();
  await unmount();
  await other.unmount();
  expect(screen.queryByText("Stars")).toBeNull();
});
