import { gql } from "@apollo/client";
import { signal } from "@preact/signals-react";
import { act, renderHook } from "@testing-library/react-native";
import { PageType } from "@/core/currentPage/pageType";
import type { Reze } from "@/features/feed/serverTypes";
import * as feedbackSheet from "@/features/feedback/useFeedbackSheet";
import { cache } from "@/network/cache/cache";
import { renderApp } from "@/testing/renderApp";
import { type FeedContextValue, useFeed } from "./FeedContext";
import { FeedProvider } from "./FeedProvider";
import { useVideoControls } from "./useVideoControls";

const reze = { id: "12", name: "Fern & Co" } as Reze;
const productList = { id: "7", owner: { displayName: "Ada" } };

let actions: FeedContextValue["sectionActions"];
function Reader() {
  actions = useFeed().sectionActions;
  return null;
}

test("the menu of a section names what it is about, and afterwards the section leaves the feed", async () => {
  const showSheet = jest.fn();
  jest.spyOn(feedbackSheet, "useFeedbackSheet").mockReturnValue({ showSheet });
  await renderApp(
    <FeedProvider pageType={PageType.TovoHome} feedId={signal("home/1")}>
      <Reader />
    </FeedProvider>,
  );
  const section = { __typename: "ShelfSection", id: "s1" };
  const fragment = gql`fragment Id on ShelfSection { id }`;
  cache.writeFragment({ fragment, data: section });

  actions.showSectionSheet({ id: "s1", typename: "ShelfSection", reze });
  actions.showSectionSheet({ id: "s1", typename: "ShelfSection", reze, productList });
  expect(showSheet.mock.calls.map(([{ data }]) => data.item)).toEqual([
    { id: "12", type: "REZE", rezeName: "Fern & Co", itemUrl: "" },
    { id: "7", type: "PRODUCT_LIST", productListName: "", ownerName: "Ada", itemUrl: "" },
  ]);

  const id = cache.identify(section);
  expect(cache.readFragment({ fragment, id })).toMatchObject({ id: "s1" });
  showSheet.mock.calls[1][0].data.onActionComplete();
  expect(cache.readFragment({ fragment, id })).toBeNull();
});

test("the next section's video starts muted, also in the same row", async () => {
  const { result, rerender } = await renderHook(useVideoControls, { initialProps: { sectionId: "a" } });
  await act(async () => result.current.toggleMute());
  expect(result.current.videoMuted).toBe(false);
  await rerender({ sectionId: "b" });
  expect(result.current.videoMuted).toBe(true);
});
