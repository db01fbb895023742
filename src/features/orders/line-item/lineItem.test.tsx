import { ReviewableStatus } from "@app/schema";
import { NavigationRouteContext } from "@react-navigation/native";
import { fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { UserSatisfactionElementReportingContext } from "@/features/orders/survey/satisfactionContext";
import { renderApp } from "@/testing/renderApp";
import { ElementValueReportingWrapper } from "./ElementValueReportingWrapper";
import { ReviewButton } from "./ReviewButton";
import { useReportReviewCTAImpression } from "./useReportReviewCTAImpression";

const { REVIEWABLE, REVIEWED, NOT_REVIEWABLE } = ReviewableStatus;
const boots = (reviewableStatus: ReviewableStatus) => ({
  id: "1",
  corvaneProductId: "7",
  reviewableStatus,
});

const page = (params: object, children: React.ReactNode) => (
  <NavigationRouteContext value={{ key: "order", name: "OrderManagement", params }}>
    {children}
  </NavigationRouteContext>
);

test.each([
  [REVIEWABLE, "Write a review"],
  [REVIEWED, "Edit review"],
  [NOT_REVIEWABLE, undefined],
])("of what is %s, the button says: %s", async (status, label) => {
  const review = jest.fn();
  await renderApp(<ReviewButton lineItem={boots(status)} onReviewLineItemPress={review} />);
  if (!label) return expect(screen.queryByRole("button")).toBeNull();
  await fireEvent.press(screen.getByRole("button", { name: label }));
  expect(review).toHaveBeenCalledTimes(1);
});

let report: ReturnType<typeof useReportReviewCTAImpression>;
function Reporter() {
  report = useReportReviewCTAImpression();
  return null;
}

test.each([
  ["an unwritten review on an order's page", { orderId: "5" }, REVIEWABLE, 1],
  ["a written one", { orderId: "5" }, REVIEWED, 0],
  ["one on another page", {}, REVIEWABLE, 0],
])("the sight of the way to %s", async (_case, params, status, times) => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  await renderApp(page(params, <Reporter />));
  report(boots(status));
  const events = reported.mock.calls.map(([event]) => event);
  const impression = { type: "reviews_leave_a_review_cta_impression", orderId: "5", lineItemId: "1" };
  expect(events.filter(({ type }) => type === impression.type)).toEqual(
    Array(times).fill({ ...impression, corvaneProductId: "7" }),
  );
});

test("a page hears what of it is shown, again only when that changes", async () => {
  const reportElement = jest.fn();
  const logo = (elementValue: number) => (
    <UserSatisfactionElementReportingContext value={{ reportElement }}>
      <ElementValueReportingWrapper id="a" elementType="logo" elementId="b" elementValue={elementValue}>
        {null}
      </ElementValueReportingWrapper>
    </UserSatisfactionElementReportingContext>
  );
  const { rerender } = await renderApp(logo(0));
  await rerender(logo(0));
  await rerender(logo(1));
  expect(reportElement.mock.calls.map(([{ elementValue }]) => elementValue)).toEqual([0, 1]);
});
