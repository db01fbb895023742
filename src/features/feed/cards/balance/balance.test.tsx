import { screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { TovoCashBalanceCard } from "./TovoCashBalanceCard";

it.each([
  ["12.50", true],
  ["0.00", false],
  ["-3", false],
])("a balance of %s is shown: %s", async (amount, isShown) => {
  await renderApp(<TovoCashBalanceCard balance={{ amount, currencyCode: "USD" }} />);
  expect(!!screen.queryByRole("button")).toBe(isShown);
  expect(!!screen.queryByText("$12.50")).toBe(isShown);
});
