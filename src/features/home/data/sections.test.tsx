import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useOrderTrackingSection } from "@/features/orders/tracking-tab/useOrderTrackingSection";
import { renderScreen } from "@/testing/renderScreen";
import { useRefetchFeedSections } from "./useRefetchFeedSections";

const fields = {
  displayHints: null,
  header: null,
  footer: null,
  action: null,
  subject: null,
  underlay: null,
  swipeableActions: null,
};
const pageInfo = { __typename: "PageInfo", hasNextPage: false, endCursor: null };

function Deliveries() {
  const { section, loading } = useOrderTrackingSection("test");
  return <Text>{loading.value ? "loading" : (section.value?.id ?? "none")}</Text>;
}

function Home() {
  const { sections } = useFeedQuery({ id: "home" });
  useRefetchFeedSections(sections);
  return <Text>{sections.value.map(({ id }) => id).join(" ") || "empty"}</Text>;
}

describe("the deliveries above the feed", () => {
  const order = (id: string) => ({
    __typename: "OrderDeliveryCard",
    trackedItem: { __typename: "Order", id },
  });
  const shelf = (...ids: string[]) => ({
    __typename: "ShelfSection",
    id: "deliveries",
    metadata: null,
    ...fields,
    itemsInView: 1,
    items: { __typename: "ContentNodeConnection", nodes: ids.map(order), pageInfo },
  });

  test.each([
    ["that never shows up", [["1"], ["1"], ["1"], ["1"], ["2"]], 4],
    ["that is there at once", [["1", "2"]], 1],
    ["that the server needs a moment for", [["1"], ["2"]], 2],
  ])("are asked for again for a new order %s", async (_case, answers, count) => {
    const left = answers.map((ids) => ({ feedSection: [shelf(...ids)] }));
    const { requests } = await renderScreen(<Deliveries />, { network: { FeedSection: () => left.shift() } });
    await screen.findByText("none");
    expect(requests).toHaveLength(0);

    await act(async () => produceEventBusEvent("buyer_token_processed", { orderId: "2" }));
    await screen.findByText("deliveries");
    await waitFor(() => expect(requests).toHaveLength(count));
    await act(async () => undefined);
    expect(requests).toHaveLength(count);
  });

  test("leave out what was archived on another screen", async () => {
    const parcel = (id: string, state: string) => ({
      __typename: "OrderDeliveryCard",
      trackedItem: { __typename: "Delivery", id, state },
    });
    const section = shelf();
    const nodes = [parcel("1", "ARCHIVED")];
    const archived = { ...section, items: { ...section.items, nodes } };
    const left = [
      archived,
      { ...archived, items: { ...section.items, nodes: [...nodes, parcel("2", "CURRENT")] } },
    ];
    const { requests } = await renderScreen(<Deliveries />, {
      network: { FeedSection: () => ({ feedSection: [left.shift()] }) },
    });
    await act(async () => produceEventBusEvent("tracker_created", {}));
    await waitFor(() => expect(requests).toHaveLength(1));
    await screen.findByText("none");
    await act(async () => produceEventBusEvent("tracker_created", {}));
    await screen.findByText("deliveries");
  });

  test("stay as they are when the server fails", async () => {
    const left = [{ feedSection: [shelf("1")] }, new Error("busy")];
    const { requests } = await renderScreen(<Deliveries />, { network: { FeedSection: () => left.shift() } });
    await act(async () => produceEventBusEvent("order_archived", { orderId: "1" }));
    await screen.findByText("deliveries");
    await act(async () => produceEventBusEvent("tracker_added"));
    await waitFor(() => expect(requests).toHaveLength(2));
    await screen.findByText("deliveries");
  });
});

describe("a single section", () => {
  const section = (modelName: string) => ({
    __typename: "SingleSection",
    id: `id-${modelName}`,
    metadata: {
      __typename: "FeedSectionMetaData",
      sectionId: null,
      subSectionId: null,
      sectionGid: { __typename: "SectionGid", modelName },
      itemSize: null,
      itemTypes: null,
      recommendationContext: null,
      algorithm: null,
      feedAlgorithm: null,
      candidateId: null,
      candidateRank: null,
    },
    ...fields,
    item: { __typename: "ViewAllCard", action: null },
  });
  const FeedQuery = {
    feed: {
      __typename: "Feed",
      id: "home/1",
      header: null,
      quickLinks: null,
      errors: [],
      sections: {
        __typename: "FeedSectionConnection",
        nodes: ["recently_viewed", "followed_shops"].map(section),
        pageInfo,
      },
    },
  };

  const both = "id-recently_viewed id-followed_shops";

  test.each([
    ["leaves when the server has nothing for it", { feedSection: [] }, "id-followed_shops"],
    ["stays when the server has it", { feedSection: [section("recently_viewed")] }, both],
    ["stays when the request fails", new Error("busy"), both],
  ])("that changed on another screen %s", async (_case, FeedSection, shown) => {
    const { requests, cover, comeBack } = await renderScreen(<Home />, {
      network: { FeedQuery, FeedSection },
    });
    const asked = () => requests.filter(({ name }) => name === "FeedSection").map(({ sent }) => sent);
    await screen.findByText(both);
    await cover();
    await act(async () => {
      produceEventBusEvent("product_page_viewed", { rezeId: "5" });
      produceEventBusEvent("product_page_viewed", { rezeId: "6" });
    });
    expect(asked()).toEqual([]);
    await comeBack();
    await waitFor(() => expect(asked()).toEqual([{ sectionGid: "id-recently_viewed" }]));
    await screen.findByText(shown);

    await cover();
    await comeBack();
    expect(asked()).toHaveLength(1);
  });

  test("with followed stores is asked for at once, and stays", async () => {
    const { requests } = await renderScreen(<Home />, {
      network: { FeedQuery, FeedSection: { feedSection: [] } },
    });
    await screen.findByText(both);
    await act(async () => produceEventBusEvent("following_feed_viewed"));
    await waitFor(() => expect(requests.at(-1)?.sent).toEqual({ sectionGid: "id-followed_shops" }));
    await screen.findByText(both);
  });

  test("that the user changes on home itself is asked for at once", async () => {
    await renderScreen(<Home />, { network: { FeedQuery, FeedSection: { feedSection: [] } } });
    await screen.findByText(both);
    await act(async () => produceEventBusEvent("recently_viewed_product_removed"));
    await screen.findByText("id-followed_shops");
  });
});
