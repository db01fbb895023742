import { fireEvent, screen } from "@testing-library/react-native";
import "@/app/feedCards";
import { FeedCard } from "@/features/feed/layouts/FeedCard";
import { toContentNodes } from "@/features/feed/nodes/toContentNodes";
import type { Reze, ServerContentNode } from "@/features/feed/serverTypes";
import { renderNavigation } from "@/testing/renderNavigation";

function card(item: ServerContentNode) {
  const section = { __typename: "SingleSection", id: "s", item } as const;
  const nodes = toContentNodes({ section, itemWidth: 300, itemRelativeYPos: 0, sectionAbsoluteYPos: 0 });
  return (
    <>
      {nodes?.map((node) => (
        <FeedCard key="0" item={node} width={300} index={0} listLength={1} />
      ))}
    </>
  );
}
const news = (url: string): ServerContentNode => ({
  __typename: "MerchantAnnouncementCard",
  merchantAnnouncement: { id: "1", body: "New boots", reze: { id: "5", name: "Nordlys" } as Reze },
  timeLabel: "4d ago",
  action: { label: "View collection", url },
});

test("cards open what they show", async () => {
  const conversation = { id: "c", title: "Warm boots", lastUpdatedAt: "2020-05-04T10:00:00Z" };
  const { navigation } = await renderNavigation(card({ __typename: "ThreadCard", conversation }));
  expect(screen.getByText("May 4, 2020")).toBeVisible();
  await fireEvent.press(screen.getByText("Warm boots"));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "Agent.Index",
    params: { conversationId: "c" },
  });
});

test("a store's news offers only links that the app can open", async () => {
  await renderNavigation(card(news("tovoapp://store/5/collection/7")));
  expect(screen.getByText("View collection")).toBeVisible();
  await renderNavigation(card(news("tovoapp://elsewhere/5")));
  expect(screen.getByText("New boots")).toBeVisible();
  expect(screen.queryByText("View collection")).toBeNull();
});
