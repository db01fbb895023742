import { UserRecommendationContentType } from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { Reze } from "@/features/feed/serverTypes";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { useRecommendationFeedback } from "./feedbackContext";
import type { FeedbackRoute, FeedbackSheetData } from "./sheetData";
import { useFeedbackSheet } from "./useFeedbackSheet";

const reze = { id: "1001", name: "Fern & Co", featuredIn: [] as unknown } as Reze;
const item = { id: reze.id, type: UserRecommendationContentType.REZE, itemUrl: "" };

let showSheet: ReturnType<typeof useFeedbackSheet>["showSheet"];

function Card() {
  showSheet = useFeedbackSheet().showSheet;
  return <Text>{useRecommendationFeedback().getBlurredRezeSignal(reze.id).value ? "Blurred" : "Clear"}</Text>;
}

const accepted = { feedback: { __typename: "FeedbackPayload", userErrors: [] } };
const refused = {
  feedback: { __typename: "FeedbackPayload", userErrors: [{ __typename: "UserError", message: "No" }] },
};

async function open(
  initialRoute: FeedbackRoute,
  data: FeedbackSheetData,
  network: Record<string, unknown> = {},
) {
  const app = await renderApp(<Card />, { network });
  await act(async () => showSheet({ initialRoute, data }));
  return app;
}
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test.each([
  ["accepted", accepted, "Blurred", 1],
  ["refused", refused, "Clear", 0],
  ["lost", new Error("Offline"), "Clear", 0],
])("a store hidden from a section's menu, when it is %s", async (_case, answer, card, completions) => {
  const onActionComplete = jest.fn();
  let reply = (_: unknown) => {};
  const { requests } = await open(
    "SectionOverflowMenu",
    { reze, item, onActionComplete },
    { RecommendationHide: () => new Promise((resolve) => (reply = resolve)) },
  );
  await press("Not interested in this store");
  await press("It’s too expensive");
  // Its cards don't wait for the server.
  await screen.findByText("Blurred");
  await waitFor(() =>
    expect(requests.at(-1)?.sent).toEqual({ id: "1001", type: "REZE", reason: "EXPENSIVE" }),
  );
  await act(async () => reply(answer));
  await screen.findByText(card);
  expect(onActionComplete).toHaveBeenCalledTimes(completions);
});

test("a hidden store is shown again, though the first answer gets lost", async () => {
  const answers = [() => Promise.reject(new TypeError("Network request failed")), () => accepted];
  const network = { RecommendationHide: accepted, RecommendationUnhide: () => answers.shift()?.() };
  await open("FeedbackReasonsSheet", { item, action: "HIDE" }, network);
  await press("Something else");
  await screen.findByText("Blurred");
  await act(async () =>
    showSheet({ initialRoute: "FeedbackReasonsSheet", data: { item, action: "UNHIDE" } }),
  );
  await press("Show again");
  await screen.findByText("Clear");
});

test("a report that fails keeps what the user wrote, and can be sent again", async () => {
  const answers = [refused, accepted];
  const { requests } = await open(
    "FeedbackReasonsSheet",
    { item, action: "REPORT" },
    { UserContentReport: () => answers.shift() },
  );
  await press("It’s misleading or a scam");
  await fireEvent.changeText(await screen.findByLabelText("Details (optional)"), "They never ship ");
  await press("Send report");
  await waitFor(() => expect(answers).toHaveLength(1));
  expect(screen.getByDisplayValue("They never ship ")).toBeTruthy();
  await press("Send report");
  await waitFor(() => expect(screen.queryByText("Send report")).toBeNull());
  expect(requests.at(-1)?.sent).toMatchObject({ reason: "MISLEADING_OTHER", details: "They never ship" });
});

test("closing leads back through the sheet's screens, and from the first one out of it", async () => {
  await open("FeedbackReasonsSheet", { item, action: "UNHIDE" });
  await press("More options");
  const close = async () => fireEvent.press(screen.getAllByLabelText("Close").at(-1) as never);
  await screen.findByText("Report store");
  await close();
  await waitFor(() => expect(screen.queryByText("Report store")).toBeNull());
  await close();
  await waitFor(() => expect(screen.queryByText("You’ve hidden this")).toBeNull());
});
