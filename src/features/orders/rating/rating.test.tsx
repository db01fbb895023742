import { act, fireEvent, screen } from "@testing-library/react-native";
import { Linking, Platform } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/core/currentPage/pageType";
import { observeEventBus } from "@/core/eventBus";
import { setPersistedState } from "@/core/storage/persistedState";
import { renderScreen } from "@/testing/renderScreen";
import { RatingContainer } from "./RatingContainer";
import { nextDateToShowRating, shouldRateApp } from "./ratingRules";

const HOUR = 3_600_000;

test.each([
  ["nobody who was asked lately", -HOUR, 1, 0, false],
  ["who has seen confetti", 2 * HOUR, 1, 0, true],
  ["nobody without a sign of a good delivery", 2 * HOUR, 0, 0, false],
  ["nobody whose package has come just now", 90 * HOUR, 0, 20 * HOUR, false],
  ["who has had a package for a day", 90 * HOUR, 0, 25 * HOUR, true],
  ["nobody whose package came before the last question", 24 * HOUR, 0, 25 * HOUR, false],
])("asks %s", (_, dueFor, confetti, deliveredFor, isAsked) => {
  const delivered = deliveredFor ? Date.now() - deliveredFor : null;
  expect(shouldRateApp(new Date(Date.now() - dueFor), confetti, delivered)).toBe(isAsked);
});

test("the next question waits for whole days", () => {
  expect(nextDateToShowRating(new Date(2024, 2, 9, 23, 59))).toEqual(new Date(2024, 4, 8));
});

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const reports = () =>
  reported.mock.calls.flatMap(([event]) => (event.type === "interaction" ? event.interactionType : []));
const survey = (userSampledForSurvey: boolean) => ({
  CSATTovoAppTrackingExperience: {
    customerSatisfactionTovoAppTrackingExperience: {
      __typename: "TovoAppTrackingExperience",
      userSampledForSurvey,
    },
  },
});
const finished = jest.fn();
observeEventBus(["finished_rating_app"], finished);
const question = () => screen.queryByTestId("rating-modal");

beforeEach(() => {
  jest.replaceProperty(Platform, "OS", "android");
  reported.mockClear();
  finished.mockClear();
  setPersistedState("earliestDateToShowNextRating", null);
  setPersistedState("confettiSeenSinceLastRating", 1);
});

const Package = () => <RatingContainer page={PageType.Delivery} enabled ready />;
const settle = (wait = 50) => act(() => new Promise((resolve) => setTimeout(resolve, wait)));

test("who rates the app goes to the store, and isn't asked again", async () => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const { unmount } = await renderScreen(<Package />, { network: survey(false) });
  await fireEvent.press(await screen.findByRole("button", { name: "Rate Tovo" }));
  expect(open).toHaveBeenCalledTimes(1);
  expect(finished).toHaveBeenCalledTimes(1);
  expect(reports()).toEqual(["shown_app_review", "leave_app_review"]);

  await unmount();
  await renderScreen(<Package />, { network: survey(false) });
  await settle();
  expect(question()).toBeNull();
});

test("who sends the question away has answered it too", async () => {
  await renderScreen(<Package />, { network: survey(false) });
  await fireEvent.press(await screen.findByRole("button", { name: "Not now" }));
  await settle();
  expect(reports()).toEqual(["shown_app_review", "dismiss_app_review"]);
  expect(finished).not.toHaveBeenCalled();
  expect(question()).toBeNull();
});

test("who is asked about tracking, or has gone on, isn't asked for a rating", async () => {
  const { unmount } = await renderScreen(<Package />, { network: survey(true) });
  await settle();
  expect(question()).toBeNull();
  await unmount();

  // Long enough to leave the page before, on slow machines too.
  const delay = 3000;
  const { cover, comeBack } = await renderScreen(
    <RatingContainer page={PageType.Delivery} enabled ready delay={delay} />,
    { network: survey(false) },
  );
  await cover();
  await settle(delay + 100);
  expect(question()).toBeNull();
  await comeBack();
  await screen.findByTestId("rating-modal");
});
