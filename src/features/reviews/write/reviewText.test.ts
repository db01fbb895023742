import "@/app/texts";
import { messageOf, nextToReview, reviewStatusLine } from "./reviewText";

test.each([
  [1000, "", ""],
  [1001, "", "1 character too long."],
  [1001, "     ", "6 characters too long."],
  [998, "     ", ""],
])("%d letters and “%s”: %s", (length, spaces, message) => {
  expect(messageOf("a".repeat(length) + spaces)).toBe(message);
});

test("an order's things are reviewed one after the other", () => {
  const item = (id: string, reviewableStatus: string) => ({ id, reviewableStatus });
  const nodes = [
    item("a", "REVIEWED"),
    item("b", "REVIEWABLE"),
    item("c", "NOT_REVIEWABLE"),
    item("d", "REVIEWABLE"),
  ];
  const order = { lineItems: { nodes } };
  expect(reviewStatusLine(order, "b")).toBe("Item 2 of 4");
  expect(reviewStatusLine(order, "a")).toBe("Item 1 of 4");
  expect(nextToReview(order, "b")?.id).toBe("d");
  expect(nextToReview({ lineItems: { nodes: [item("b", "REVIEWABLE")] } }, "b")).toBeUndefined();
});
