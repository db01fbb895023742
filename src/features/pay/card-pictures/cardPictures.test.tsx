import { screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { payCardDimensions, sheenOffset } from "./payCardLook";
import { VirtualPayCard } from "./VirtualPayCard";

test.each([
  [390, [350, 220.49, 23.55]],
  [768, [380, 239.39, 25.57]],
])("in a window of %i points a card fits between the margins", (windowWidth, size) => {
  const { width, height, borderRadius } = payCardDimensions(windowWidth, 20);
  expect([width, height, borderRadius].map((length) => Number(length.toFixed(2)))).toEqual(size);
});

test("the sheen ends with the letters when the card is pressed, and stays while they aren't measured", () => {
  expect([0.5, 1, 2].map((progress) => sheenOffset(progress, 97, 1))).toEqual([-150, -300, -300]);
  expect(Math.abs(sheenOffset(1, 0, 1))).toBe(0);
});

const balance = { amount: "25.00", currencyCode: "USD" } as const;
test.each([
  [{ balance, expiryMonth: 3, expiryYear: 27 }, "$25.00"],
  [{ expiryMonth: 3, expiryYear: 27 }, "03/27"],
  [{ expiryMonth: 12, expiryYear: 2030 }, "12/2030"],
  [{ expiryMonth: 0, expiryYear: 2030 }, undefined],
])("a virtual card with %j tells %s", async (known, text) => {
  await renderApp(<VirtualPayCard name="Ada" {...known} />);
  const found = screen.queryByText(/[$/]/, { includeHiddenElements: true });
  expect(found?.props.children).toBe(text);
});
