import { signal } from "@preact/signals-react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { Text } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { registerFeedCard } from "@/features/feed/registry";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import { renderApp } from "@/testing/renderApp";
import { Feed } from "./Feed";

const mounted: string[] = [];
function Card({ id }: { id: string }) {
  useEffect(() => void mounted.push(id), [id]);
  return <Text>{id}</Text>;
}
registerFeedCard("OrderTrackerCard", ({ item }) => <Card id={item.id ?? ""} />);
const sectionOf = (id: string) =>
  ({ __typename: "SingleSection", id, item: { __typename: "OrderTrackerCard", id } }) as const;

const feedOf = () => ({
  pageType: PageType.TovoHome,
  feedId: signal("home/1"),
  loading: signal(true),
  sections: signal(toFeedSections([])),
});

test("under the header stands what the feed has come to", async () => {
  const feed = feedOf();
  const refresh = jest.fn();
  await renderApp(
    <Feed
      {...feed}
      onRefresh={refresh}
      headerComponent={<Text>Header</Text>}
      loadingComponent={<Text>Loading</Text>}
    />,
  );
  const shown = () =>
    ["Header", "Loading", "Something went wrong", "a", "b"].filter((text) => screen.queryByText(text));
  expect(shown()).toEqual(["Header", "Loading"]);

  await act(async () => {
    feed.loading.value = false;
  });
  expect(shown()).toEqual(["Header", "Something went wrong"]);
  await fireEvent.press(screen.getByText("Try again"));
  expect(refresh).toHaveBeenCalledTimes(1);

  await act(async () => {
    feed.sections.value = toFeedSections([sectionOf("a"), sectionOf("b")]);
  });
  expect(shown()).toEqual(["Header", "a", "b"]);
});

test("a page that has enough above its feed shows nothing for an empty one", async () => {
  await renderApp(<Feed {...feedOf()} loading={signal(false)} hideEmptyState />);
  expect(screen.queryByText("Something went wrong")).toBeNull();
});

test("the end of a feed whose next page failed offers to try again", async () => {
  const feed = { ...feedOf(), loading: signal(false), sections: signal(toFeedSections([sectionOf("a")])) };
  const fetchMore = jest.fn();
  await renderApp(<Feed {...feed} nextPageFailed={signal(true)} onEndReached={fetchMore} />);
  fetchMore.mockClear();
  await fireEvent.press(screen.getByText("Try again"));
  expect(fetchMore).toHaveBeenCalledTimes(1);
});

test("a section that leaves, and one that comes twice, leave the others' rows alone", async () => {
  const feed = { ...feedOf(), loading: signal(false) };
  const show = (...ids: string[]) =>
    act(async () => {
      feed.sections.value = toFeedSections(ids.map(sectionOf));
    });
  await renderApp(<Feed {...feed} />);
  await show("a", "b", "c");
  mounted.length = 0;
  await show("b", "c", "b");
  expect(mounted).toEqual(["b"]);
  expect(screen.getAllByText("b")).toHaveLength(2);
});
