import { addEventListener } from "@react-native-community/netinfo";
import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { FeedQueryDocument } from "@/features/feed/graphql/feeds.generated";
import { cache } from "@/network/cache/cache";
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
  await act(async () => {
    void feed.queryActions.fetchMore();
    // The list looks for its end again after this.
    await feed.queryActions.fetchMore();
    expect(feed.sections.value).toHaveLength(4);
  });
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

test("another feed takes the place of what is shown, also while the old one is asked for", async () => {
  let name = "old";
  const answer = async ({ after }: { after?: string }) => {
    const asked = name;
    await sleep(10);
    return after ? page(`${asked}-2`) : page(`${asked}-1`, "cursor");
  };
  await renderApp(<Screen />, { network: { FeedQuery: answer } });
  await screen.findByText("old-1");
  await act(async () => {
    const renewal = feed.queryActions.renew();
    await sleep(5);
    name = "new";
    await Promise.all([renewal, feed.queryActions.replace()]);
  });
  await screen.findByText("new-1 new-2");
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
  ["takes its place", true, "new"],
  ["leaves later pages to those who read there", false, "old older"],
])("a feed opens with what is cached, and the answer %s", async (id, isAtTop, shown) => {
  const answers = [page("old", "cursor"), page("older"), page("new")];
  const answer = async () => {
    await sleep(20);
    return answers.shift();
  };
  const opened = <Screen id={id} initialPageSize={1} />;
  const { rerender } = await renderApp(opened, { network: { FeedQuery: answer } });
  await screen.findByText("old");
  await act(() => feed.queryActions.fetchMore());
  await rerender(<Text>Elsewhere</Text>);
  await rerender(opened);
  screen.getByText("old older");
  expect(feed.isFresh.value).toBe(false);
  feed.listRef.current = { isAtTop: () => isAtTop, scrollToTop: () => undefined, scrollTo: () => false };
  await waitFor(() => expect(answers).toEqual([]));
  await act(() => sleep(20));
  screen.getByText(shown);
  expect(feed.isFresh.value).toBe(isAtTop);
});

test("a feed of which only the first page was saved goes on where the server says", async () => {
  const answers = [page("old", "cursor"), page("new", "fresh"), page("newer")];
  const { requests } = await renderApp(<Screen id="saved" initialPageSize={1} />, {
    network: { FeedQuery: () => answers.shift() },
  });
  await screen.findByText("old");
  await act(async () => {
    const data = { ...page("old", "cursor") };
    const { sections } = data.feed;
    cache.writeQuery({
      query: FeedQueryDocument,
      variables: { id: "saved", first: 1 },
      data: {
        feed: {
          ...data.feed,
          sections: { ...sections, pageInfo: { ...sections.pageInfo, endCursor: null } },
        },
      },
    } as never);
  });
  await waitFor(() => expect(feed.feed.value?.sections.pageInfo.endCursor).toBeNull());
  await act(() => feed.queryActions.fetchMore());
  await screen.findByText("new newer");
  expect(requests.at(-1)?.sent).toMatchObject({ after: "fresh" });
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

test("a lost connection keeps what is shown, and the feed goes on when it is back", async () => {
  const answers = [page("one", "cursor"), new Error("Lost"), new Error("Lost"), page("two")];
  await renderApp(<Screen id="offers" />, { network: { FeedQuery: () => answers.shift() } });
  const setConnected = (isConnected: boolean) =>
    act(async () => {
      const [listener] = jest.mocked(addEventListener).mock.calls[0] ?? [];
      listener?.({ isConnected, type: "wifi", details: null } as never);
    });
  await screen.findByText("one");
  await setConnected(false);
  await act(() => feed.queryActions.refetch());
  await act(() => feed.queryActions.fetchMore());
  expect(feed.sections.value).toHaveLength(1);
  expect(feed.nextPageFailed.value).toBe(true);
  await setConnected(true);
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
