import { signal } from "@preact/signals-react";
import { fireEvent, screen } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { PageType } from "@/core/currentPage/pageType";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";
import { ErrorPage } from "./ErrorPage";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const events = () => reported.mock.calls.map(([event]) => event);

test("a feed that failed says so and tries again; both are reported with the feed's name", async () => {
  const feedId = signal("home/recommended@2026-01");
  const tryAgain = jest.fn();
  await renderApp(
    <FeedProvider pageType={PageType.TovoHome} feedId={feedId}>
      <ErrorPage feedId={feedId} onCTAPress={tryAgain} />
    </FeedProvider>,
  );
  screen.getByText("Something went wrong");
  await fireEvent.press(screen.getByText("Try again"));
  expect(tryAgain).toHaveBeenCalledTimes(1);
  const event = { type: "interaction", uiComponentId: "home" };
  expect(events()).toEqual([
    { ...event, interactionType: "feed_error_view_shown" },
    { ...event, interactionType: "feed_error_view_try_again_tapped", pageType: PageType.TovoHome },
  ]);
});

test("without a connection it blames that, and without a way to try again it offers none", async () => {
  await setConnected(false);
  await renderApp(<ErrorPage />);
  screen.getByText("You’re offline");
  expect(screen.queryByRole("button")).toBeNull();
  await setConnected(true);
  screen.getByText("Something went wrong");
});
