import { signal } from "@preact/signals-react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { registerFeedCard } from "@/features/feed/registry";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import { renderApp } from "@/testing/renderApp";
import { Feed } from "./Feed";

registerFeedCard("OrderTrackerCard", ({ item }) => <Text>{item.id}</Text>);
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
