import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { FeedSectionItemReporter } from "./FeedSectionItemReporter";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const sent = () => reported.mock.calls.map(([event]) => event as { sectionId?: string; entityId?: string });
beforeEach(() => reported.mockClear());

const boots = { entityType: EntityType.Product, entityId: "7" };
const hats = { entityType: EntityType.Product, entityId: "8" };
const sale = { entityType: EntityType.Announcement, entityId: "sale" };

function reporterWith(entities: (typeof boots | typeof sale)[]) {
  const reporter = new FeedSectionItemReporter({ pageType: PageType.Store, pageValue: "5" });
  const queue = (sectionId: string, items = entities) =>
    reporter.addEntitiesToReporterQueue({
      sectionInfo: { sectionId, sectionEntityId: "s", sectionEntityType: EntityType.StoreSection },
      entities: items,
    });
  const see = (sectionId: string) =>
    reporter.reportQueuedEntitiesForSection({ sectionId, pageViewUuid: "view" });
  return { reporter, queue, see };
}

test("a product counts as seen once in each section, on the reporter's own page", () => {
  const { queue, see } = reporterWith([{ ...boots, pageValue: "elsewhere" } as typeof boots]);
  queue("best");
  queue("new");
  for (const section of ["best", "best", "new", "unknown"]) see(section);
  expect(sent().map(({ sectionId }) => sectionId)).toEqual(["best", "new"]);
  expect(sent()[0]).toMatchObject({ entityId: "7", pageType: PageType.Store, pageValue: "5" });
  expect(sent()[0]).not.toHaveProperty("sectionEntityId");
});

test("what a section queues anew takes the place of the rest; what was sent stays sent", () => {
  const { queue, see } = reporterWith([boots]);
  queue("best");
  see("best");
  queue("best", [boots, hats]);
  see("best");
  expect(sent().map(({ entityId }) => entityId)).toEqual(["7", "8"]);
});

test("an announcement counts each time, and a pause loses nothing", () => {
  const { reporter, queue, see } = reporterWith([sale, boots]);
  queue("top");
  reporter.setPauseReporting(true);
  see("top");
  expect(sent()).toEqual([]);
  reporter.setPauseReporting(false);
  see("top");
  see("top");
  expect(sent().map(({ entityId }) => entityId)).toEqual(["sale", "7", "sale"]);
});
