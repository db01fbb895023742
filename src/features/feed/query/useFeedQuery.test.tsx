import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { renderApp } from "@/testing/renderApp";
import type { FeedState } from "./feedState";
import { type FeedQueryOptions, useFeedQuery } from "./useFeedQuery";

const section = (id: string) => ({
  __typename: "SingleSection",
  id,
  metadata: null,
  displayHints: null,
  header: null,
  footer: null,
  action: null,
  subject: null,
  underlay: null,
  swipeableActions: null,
  item: { __typename: "ViewAllCard", action: null },
});

const page = (ids: string, endCursor: string | null = null, codes: string[] = []) => ({
  feed: {
    __typename: "Feed",
    id: "pdp/recommended@2026-01",
    header: null,
    quickLinks: null,
    errors: codes.map((code) => ({ __typename: "FeedError", code })),
    sections: {
      __typename: "FeedSectionConnection",
      nodes: ids.split(" ").filter(Boolean).map(section),
      pageInfo: { __typename: "PageInfo", hasNextPage: endCursor !== null, endCursor },
    },
  },
});
const expired = page("", null, ["SESSION_EXPIRED"]);

let feed: FeedState;
function Sections() {
  const { loading, error, sections } = feed;
  if (loading.value) return <Text>Loading</Text>;
  return <Text>{error.value ? "Failed" : sections.value.map(({ id }) => id).join(" ")}</Text>;
}
function Screen(options: Partial<FeedQueryOptions>) {
  feed = useFeedQuery({ id: "pdp", ...options });
  return <Sections />;
}

test("the next page is asked for once at a time and appended, and a refetch starts again", async () => {
  const answer = async ({ after }: { after?: string }) => {
    await sleep(10);
    return after ? page("three four") : page("one two", "cursor");
  };
  const { requests } = await renderApp(<Screen pageSize={5} />, { network: { FeedQuery: answer } });
  screen.getByText("Loading");
  await screen.findByText("one two");
  const [before] = feed.sections.value;
  await act(() => Promise.all([feed.queryActions.fetchMore(), feed.queryActions.fetchMore()]));
  await screen.findByText("one two three four");
  expect(feed.sections.value[0]).toBe(before);
  await act(() => feed.queryActions.fetchMore());
  expect(requests.map(({ sent }) => sent)).toEqual([
    { id: "pdp", first: 4 },
    { id: "pdp", first: 5, after: "cursor" },
  ]);
  await act(() => feed.queryActions.refetch());
  await screen.findByText("one two");
});

test("two products keep recommendations of their own", async () => {
  const answer = ({ args }: { args?: string }) => page(args ?? "");
  const { rerender } = await renderApp(<Screen args="tea" />, { network: { FeedQuery: answer } });
  await screen.findByText("tea");
  await rerender(<Screen args="cups" />);
  await screen.findByText("cups");
  await rerender(<Screen args="tea" />);
  await screen.findByText("tea");
});

test.each([
  ["once, it is renewed", [expired, page("fresh")], "fresh"],
  ["twice in a row, it has failed", [expired, expired, page("never")], "Failed"],
  ["on the next page, it starts again", [page("old", "cursor"), expired, page("new")], "new"],
])("when a feed's session expires %s", async (id, answers, shown) => {
  const left = [...answers];
  await renderApp(<Screen id={id} />, { network: { FeedQuery: () => left.shift() } });
  await waitFor(() => expect(feed.loading.value).toBe(false));
  await act(() => feed.queryActions.fetchMore());
  await screen.findByText(shown);
});

test("a lost connection keeps what is shown, and the next try goes on", async () => {
  const answers = [page("one", "cursor"), new Error("Lost"), new Error("Lost"), page("two")];
  await renderApp(<Screen id="offers" />, { network: { FeedQuery: () => answers.shift() } });
  await screen.findByText("one");
  await act(() => feed.queryActions.fetchMore());
  await act(() => feed.queryActions.refetch());
  expect(feed.sections.value).toHaveLength(1);
  await act(() => feed.queryActions.fetchMore());
  await waitFor(() => expect(feed.sections.value.map(({ id }) => id)).toEqual(["one", "two"]));
});

test("a feed that failed loads again when the user tries again", async () => {
  const answers = [new Error("Lost"), new Error("Lost"), page("one")];
  const answer = async () => {
    await sleep(10);
    return answers.shift();
  };
  await renderApp(<Screen id="deals" />, { network: { FeedQuery: answer } });
  for (const shown of ["Failed", "one"]) {
    await screen.findByText("Failed");
    await act(async () => void feed.queryActions.refetch());
    screen.getByText("Loading");
    await screen.findByText(shown);
  }
});
