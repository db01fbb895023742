import { render, screen } from "@testing-library/react-native";
import { ActivityBadge } from "./ActivityBadge";

test.each([
  [99, "99"],
  [100, "+99"],
  ["New", "New"],
])("a badge with %s says %s", async (count, text) => {
  await render(<ActivityBadge count={count} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
