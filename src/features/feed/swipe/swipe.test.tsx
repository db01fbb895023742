import { DeliveryFlag, DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Text } from "react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { recentReports } from "@/platform/crashReporter/index.web";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { renderApp } from "@/testing/renderApp";
import { SectionSwipeableActions } from "./SectionSwipeableActions";
import { swipeButton } from "./swipeButton";

const delivery = (changes: object = {}) => ({
  __typename: "OrderDeliveryCard",
  trackedItem: {
    __typename: "Delivery",
    id: "d1",
    status: DeliveryStatus.IN_TRANSIT,
    deliveryFlags: [DeliveryFlag.CAN_BE_ARCHIVED, DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED],
    deliveryMethodType: DeliveryMethodType.SHIPPING,
    ...changes,
  },
});
const thread = {
  __typename: "ThreadCard",
  conversation: {
    __typename: "Conversation",
    id: "c1",
    title: "Boots",
    lastMessageSentAt: null,
    lastUpdatedAt: null,
    recentProductImages: null,
  },
};

const feedOf = (item: object) => ({
  feed: {
    __typename: "Feed",
    id: "home/1",
    header: null,
    quickLinks: null,
    errors: [],
    sections: {
      __typename: "FeedSectionConnection",
      nodes: [
        {
          __typename: "SingleSection",
          id: "s1",
          metadata: null,
          displayHints: null,
          header: null,
          footer: null,
          action: null,
          subject: null,
          underlay: null,
          swipeableActions: {
            __typename: "SwipeableActions",
            leftActions: ["DELIVERY_MARK_AS_DELIVERED", "PIN"],
            rightActions: ["DELIVERY_ARCHIVE", "THREAD_DELETE"],
          },
          item,
        },
      ],
      pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    },
  },
});

const showFeed = async (feed: ReactElement, item: object, network: object = {}) => {
  const shown = await renderApp(feed, { network: { FeedQuery: feedOf(item), ...network } });
  await screen.findByText("home");
  return shown;
};

function SwipeableFeed() {
  const { sections } = useFeedQuery({ id: "home" });
  return sections.value.map((section) => (
    <SectionSwipeableActions key={section.id} section={section}>
      <Text>home</Text>
    </SectionSwipeableActions>
  ));
}

test.each([
  ["a parcel on its way", delivery(), ["Delivered", "Archive"]],
  ["one to pick up", delivery({ deliveryMethodType: "PICK_UP" }), ["Picked up", "Archive"]],
  ["one that was picked up", delivery({ status: "PICKED_UP" }), ["Archive"]],
  ["one without flags", delivery({ deliveryFlags: [] }), []],
  ["a conversation", thread, ["Delete chat"]],
])("%s offers what can be done with it", async (_case, item, labels) => {
  await showFeed(<SwipeableFeed />, item);
  // Until the row is swiped aside, they are hidden.
  const buttons = screen.queryAllByRole("button", { includeHiddenElements: true });
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual(labels);
});

/** Its buttons lie open: no finger can uncover them where nothing has a size. */
function OpenFeed() {
  const { sections } = useFeedQuery({ id: "home" });
  return sections.value.map((section) => (
    <DisappearingViewProvider key={section.id} itemId={section.id}>
      <Text>home</Text>
      {swipeButton("DELIVERY_ARCHIVE", section)}
      {swipeButton("THREAD_DELETE", section)}
    </DisappearingViewProvider>
  ));
}

function TrackingFeed() {
  const { sections } = useFeedQuery({ id: "tracking_tab" });
  return <Text>{`${sections.value.length} tracked`}</Text>;
}

const archived = (delivery: object | null) => ({
  deliveryArchivedStateUpdate: { __typename: "DeliveryArchivedStatePayload", delivery },
});
const deleted = (conversationId: string | null, ...messages: string[]) => ({
  agentConversationDelete: {
    __typename: "ConversationDeletePayload",
    conversationId,
    userErrors: messages.map((message) => ({ __typename: "UserError", message })),
  },
});

test("an archived parcel leaves the feed, and the tracking tab asks for its list again", async () => {
  const { requests } = await showFeed(
    <>
      <OpenFeed />
      <TrackingFeed />
    </>,
    delivery(),
    {
      DeliveryArchivedStateUpdate: archived({
        __typename: "Delivery",
        id: "d1",
        state: "ARCHIVED",
        deliveryFlags: [],
      }),
    },
  );
  await screen.findByText("1 tracked");
  requests.length = 0;
  await fireEvent.press(screen.getByText("Archive"));
  await waitFor(() => expect(screen.queryByText("home")).toBeNull());
  expect(requests.map(({ sent }) => sent)).toEqual([
    { input: { deliveryId: "d1", archived: true } },
    { id: "tracking_tab", first: 4 },
  ]);
});

const toast = sharedSlot("toastDescription", null);
const confirm = async () => {
  await fireEvent.press(screen.getByRole("button", { name: "Delete chat" }));
  await fireEvent.press(await screen.findByText("Delete chat"));
};

const stillThere = { agentConversation: { __typename: "Conversation", id: "c1" } };

test.each([
  ["a deleted conversation", { DeleteConversation: deleted("c1") }],
  [
    "one whose deletion was never answered",
    {
      DeleteConversation: () => {
        throw new TypeError("Network request failed");
      },
      DeletedConversation: { agentConversation: null },
    },
  ],
])("%s leaves the feed", async (_case, network) => {
  await showFeed(<OpenFeed />, thread, network);
  await confirm();
  await waitFor(() => expect(screen.queryByText("home")).toBeNull());
});

test.each([
  ["archive", delivery(), { DeliveryArchivedStateUpdate: archived(null) }, null],
  ["delete", thread, { DeleteConversation: deleted(null, "Not yours") }, { type: "error" }],
  ["manage to delete", thread, { DeleteConversation: new Error("Down") }, { type: "error" }],
])("what the server does not %s stays", async (action, item, network, shownToast) => {
  recentReports.length = 0;
  toast.value = null;
  await showFeed(<OpenFeed />, item, { DeletedConversation: stillThere, ...network });
  if (action === "archive") await fireEvent.press(screen.getByText("Archive"));
  else await confirm();
  await waitFor(() => expect(recentReports.at(-1)?.error.message).toMatch(/was not/));
  screen.getByText("home");
  if (shownToast) expect(toast.peek()).toMatchObject(shownToast);
});
