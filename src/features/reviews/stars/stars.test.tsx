import { ReviewableStatus } from "@app/schema";
import { fireEvent, screen } from "@testing-library/react-native";
import { State } from "react-native-gesture-handler";
import { fireGestureHandler, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { renderApp } from "@/testing/renderApp";
import { ReviewStarsInput } from "./ReviewStarsInput";
import { isReviewableOrder, ratingAt, sortReviewableLineItems } from "./reviewableOrder";

const { REVIEWABLE, REVIEWED, NOT_REVIEWABLE } = ReviewableStatus;
const items = (...statuses: ReviewableStatus[]) => ({
  nodes: statuses.map((reviewableStatus, index) => ({ id: String(index), reviewableStatus })),
});

test.each([
  [[REVIEWED, REVIEWABLE], true, "10"],
  [[REVIEWED, REVIEWED], false, "01"],
  [[REVIEWED, NOT_REVIEWABLE, REVIEWABLE], false, "201"],
  [[], false, ""],
])("an order of what is %j can be reviewed: %s", (statuses, canBe, sorted) => {
  const lineItems = items(...statuses);
  expect(isReviewableOrder({ lineItems })).toBe(canBe);
  const { nodes } = sortReviewableLineItems(lineItems);
  expect(nodes.map(({ id }) => id).join("")).toBe(sorted);
});

test("the star is the one under the finger, or the nearest", () => {
  expect([-5, 0, 29.9, 30, 149, 200].map((x) => ratingAt(x, 150, 5))).toEqual([1, 1, 1, 2, 5, 5]);
});

test("a drag over the stars chooses once, a press at once", async () => {
  const choose = jest.fn();
  await renderApp(<ReviewStarsInput value={0} onChange={choose} />);
  await fireEvent.press(screen.getByTestId("Star2"));
  fireGestureHandler(getByGestureTestId("review-stars"), [
    { state: State.BEGAN, x: 5 },
    { state: State.ACTIVE, x: 10 },
    { x: 40 },
    { x: 70 },
    { x: 100 },
    { state: State.END, x: 100 },
  ]);
  await screen.findByTestId("Star4");
  expect(choose.mock.calls).toEqual([[2], [4]]);
});
