import { SectionDisplayOption } from "@app/schema";
import { signal } from "@preact/signals-react";
import { act } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { InteractionType } from "@/analytics/vocabulary";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { ServerSection } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { renderScreen } from "@/testing/renderScreen";
import { FeedDataReporter } from "./FeedDataReporter";

const grid = (id: string, cards: number): ServerSection => ({
  __typename: "ListSection",
  id,
  itemsPerRow: 2,
  displayHints: { options: [SectionDisplayOption.EXPANDABLE] },
  items: { nodes: Array.from({ length: cards }, () => ({ __typename: "ViewAllCard" as const })) },
});

test("a feed tells how many sections it has brought, however many rows they take", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
  const sections = signal<readonly FeedSection[]>([]);
  await renderScreen(<FeedDataReporter id="deals" loading={signal(false)} sections={sections} />);
  for (const more of [[], [grid("c", 3)]]) {
    await act(async () => {
      sections.value = toFeedSections([grid("a", 5), grid("b", 0), ...more]);
    });
  }
  const counts = reported.mock.calls.flatMap(([event]) =>
    event.type === "interaction" ? [[event.interactionType, event.interactionValue]] : [],
  );
  const { FeedSectionCount, FeedRenderableSectionCount } = InteractionType;
  expect(counts).toEqual([
    [FeedSectionCount, "0"],
    [FeedRenderableSectionCount, "0"],
    [FeedSectionCount, "2"],
    [FeedRenderableSectionCount, "1"],
  ]);
});
