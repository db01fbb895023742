import { signal } from "@preact/signals-react";
import { act, renderHook } from "@testing-library/react-native";
import type { FeedSection } from "@/features/feed/types";
import { useStickyFeedScrolling } from "./useStickyFeedScrolling";

const sectionOf = (id: string) => ({ id, metadata: { sectionGid: { modelName: id } } }) as FeedSection;

async function start(...ids: string[]) {
  const sections = signal(ids.map(sectionOf));
  const { result } = await renderHook(() =>
    useStickyFeedScrolling({
      windowSize: signal(500),
      stickyFeedStaticSectionHandles: signal(["orders", "stores"]),
      sections,
    }),
  );
  return { sections, feed: result.current };
}

test("the named sections stand above the cards, also while a new answer is on its way", async () => {
  const { sections, feed } = await start("deal", "stores", "video", "orders", "stores");
  const shown = () => [feed.topItems.value, feed.cardItems.value].map((items) => items.map(({ id }) => id));
  const split = [
    ["stores", "orders"],
    ["deal", "video", "stores"],
  ];
  expect(shown()).toEqual(split);
  sections.value = [];
  expect(shown()).toEqual(split);
});

test("there are resting places for as far as the user goes", async () => {
  const { feed } = await start("deal");
  const seeRow = (index: number) =>
    act(async () => feed.onViewableItemsChanged({ viewableItems: [{ index }] }));
  const count = () => feed.snapOffsets.value.length;
  feed.topSectionHeight.value = 90;
  expect(feed.snapOffsets.value.slice(0, 3)).toEqual([90, 590, 1090]);

  await seeRow(77);
  expect(count()).toBe(100);
  await seeRow(78);
  expect(count()).toBe(200);
  feed.onResetOffsets({});
  expect(count()).toBe(200);
  feed.onResetOffsets({ contentOffset: { x: 0, y: 0 } });
  expect(count()).toBe(100);
});
