import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import "@/app/feedCards";
import { signal } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { DiscoveryProduct, ServerSection } from "@/features/feed/serverTypes";
import { fakeVisibility } from "@/testing/fakeVisibility";
import { renderApp } from "@/testing/renderApp";

const show = fakeVisibility();
afterAll(() => void Reflect.deleteProperty(globalThis, "IntersectionObserver"));

test("a product that two sections show counts as seen in each", async () => {
  const report = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
  const item = { __typename: "ProductDetailsCard", product: { id: "kettle" } as DiscoveryProduct };
  const sections = toFeedSections(
    ["new", "popular"].map(
      (id) => ({ __typename: "SingleSection", id, metadata: { sectionId: id }, item }) as ServerSection,
    ),
  );
  await renderApp(
    <Feed
      pageType={PageType.TovoHome}
      sections={signal(sections)}
      loading={signal(false)}
      feedId={signal("home/1")}
    />,
  );
  await show(1);
  const seen = report.mock.calls.flatMap(([event]) =>
    "entityId" in event && event.entityId === "kettle" && "sectionId" in event ? event.sectionId : [],
  );
  expect(seen).toEqual(["new", "popular"]);
});
