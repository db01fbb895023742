import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { setPersistedState } from "@/core/storage/persistedState";
import { renderScreen } from "@/testing/renderScreen";
import { useOrderTrackingCSAT } from "./useOrderTrackingCSAT";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const surveyEvents = () =>
  reported.mock.calls.flatMap(([event]) => (event.type.startsWith("csat_survey_") ? [event] : []));

const Tracking = () => {
  useOrderTrackingCSAT("parcels", true);
  return null;
};

beforeEach(() => {
  reported.mockClear();
  setPersistedState("earliestDateToShowNextCSATSurvey", null);
});

const event = (name: string, more = {}) =>
  expect.objectContaining({
    type: `csat_survey_${name}`,
    customerSatisfactionSurveyId: "parcels",
    ...more,
  });

test("who isn't happy says why, and isn't asked again", async () => {
  const { unmount } = await renderScreen(<Tracking />);
  await fireEvent.press(await screen.findByRole("button", { name: "No, it isn’t" }));
  await fireEvent.press(await screen.findByRole("button", { name: "Slow updates" }));
  await fireEvent.press(screen.getByRole("button", { name: "Something else" }));
  await fireEvent.changeText(screen.getByLabelText("Tell us more"), "Late");
  await fireEvent.press(screen.getByRole("button", { name: "Something else" }));
  await fireEvent.press(screen.getByRole("button", { name: "Send feedback" }));
  await waitFor(() => expect(surveyEvents()).toHaveLength(3));
  expect(surveyEvents()).toEqual([
    event("presented"),
    event("rating_submitted", { rating: -1 }),
    event("feedback_submitted", { categories: ["slow_updates"], body: undefined }),
  ]);

  await unmount();
  await renderScreen(<Tracking />);
  await new Promise((resolve) => setTimeout(resolve, 2500));
  expect(screen.queryByRole("button", { name: "No, it isn’t" })).toBeNull();
});

test("who is happy doesn't count as having sent the question away", async () => {
  await renderScreen(<Tracking />);
  await fireEvent.press(await screen.findByRole("button", { name: "Yes, it is" }));
  await waitFor(() => expect(screen.queryByRole("button", { name: "Yes, it is" })).toBeNull());
  expect(surveyEvents()).toEqual([event("presented"), event("rating_submitted", { rating: 1 })]);
});
