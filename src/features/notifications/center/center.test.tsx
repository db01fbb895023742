import { type ApolloClient, gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { addDays } from "date-fns/addDays";
import { subDays } from "date-fns/subDays";
import { AppState } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import * as browser from "@/platform/inAppBrowser";
import { renderApp } from "@/testing/renderApp";
import { renderScreen } from "@/testing/renderScreen";
import { AnnouncementLineItem } from "./AnnouncementLineItem";
import { createAnnouncementNotificationCard } from "./createAnnouncementNotificationCard";
import { groupInAppNotificationsByDate } from "./groupInAppNotificationsByDate";
import { NotificationsCenterScreen } from "./NotificationsCenterScreen";
import { useMarkAnnouncementsAsViewed } from "./useMarkAnnouncementsAsViewed";

const notice = (id: string, daysOld: number, changes: object = {}) => ({
  __typename: "NotificationItem" as const,
  id,
  type: "price_drop",
  title: `Notice ${id}`,
  body: null as string | null,
  createdAt: subDays(new Date(), daysOld).toISOString(),
  readAt: null as string | null,
  interactedWithAt: null as string | null,
  image: null,
  fallbackImage: null,
  action: null as { url: string } | null,
  ...changes,
});
const read = { readAt: "2026-01-01T00:00:00Z" };

test.each([
  ["those of today apart", false, [notice("a", 0), notice("b", 1)], ["Today", "a", "Earlier", "b"]],
  ["no headings for one day", false, [notice("a", 0), notice("b", 0)], ["a", "b"]],
  ["no headings for earlier ones", false, [notice("a", 2), notice("b", 3)], ["a", "b"]],
  [
    "the older ones apart once they are read",
    true,
    [notice("a", 1, read), notice("b", 30, read), notice("c", 40)],
    ["a", "c", "Older", "b"],
  ],
  ["no heading without older ones", true, [notice("a", 29, read)], ["a"]],
])("the groups have %s", (_case, groupOlder, notices, expected) => {
  const grouped = groupInAppNotificationsByDate(notices, groupOlder);
  expect(grouped.map((entry) => (typeof entry === "string" ? entry : entry.id))).toEqual(expected);
});

const openInApp = jest.fn(async () => undefined);
const openOnWeb = jest.spyOn(browser, "openInAppBrowser").mockResolvedValue(true);
beforeEach(() => {
  urlNavigationFunction.navigate = openInApp;
  jest.clearAllMocks();
});
afterAll(() => {
  urlNavigationFunction.navigate = undefined;
});

/** A server that remembers what was read and cleared. */
function network(notices: ReturnType<typeof notice>[], refusesToClear = false) {
  const nodes = notices.map((node) => ({ ...node }));
  const mark =
    (field: "readAt" | "interactedWithAt") =>
    ({ notificationIds }: { notificationIds?: string[] }) => {
      for (const node of nodes) if (notificationIds?.includes(node.id)) node[field] = "2026-01-01T00:00:00Z";
      return { [`notificationsMarkAs${field === "readAt" ? "Read" : "Interacted"}`]: { userErrors: [] } };
    };
  return {
    NotificationsCenter: ({ first }: { first?: number }) => ({
      notificationFeed: { nodes: nodes.slice(0, first).map((node) => ({ ...node })) },
    }),
    UnreadNotificationsCount: () => ({
      notificationFeed: { unreadCount: nodes.filter(({ readAt }) => !readAt).length },
    }),
    NotificationsMarkAsRead: mark("readAt"),
    NotificationsMarkAsInteracted: refusesToClear ? new Error("busy") : mark("interactedWithAt"),
  };
}
const titles = () => screen.queryAllByText(/^Notice/).map(({ props }) => props.children);

test("notices open what they speak of once, and count as read when the user comes back", async () => {
  const { cover, comeBack, requests } = await renderScreen(<NotificationsCenterScreen />, {
    network: network([
      notice("app", 0, { action: { url: "tovoapp://orders" } }),
      notice("web", 1, { action: { url: "https://tovo.test/terms" } }),
      notice("old", 40, read),
    ]),
  });
  const first = await screen.findByLabelText(/^New\. Notice app\. .*ago$/);
  await fireEvent.press(first);
  await fireEvent.press(first);
  expect(openInApp.mock.calls).toEqual([[{ url: "tovoapp://orders" }]]);
  await fireEvent.press(screen.getByText("Notice web"));
  await waitFor(() => expect(openOnWeb).toHaveBeenCalledWith("https://tovo.test/terms", expect.anything()));

  expect(titles()).toEqual(["Notice app", "Notice web"]);
  await fireEvent.press(screen.getByLabelText("Older"));
  expect(titles()).toEqual(["Notice app", "Notice web", "Notice old"]);

  expect(screen.getAllByTestId("UNREAD_BADGE")).toHaveLength(2);
  await cover();
  await waitFor(() => expect(requests.some(({ name }) => name === "NotificationsMarkAsRead")).toBe(true));
  await comeBack();
  await waitFor(() => expect(screen.queryAllByTestId("UNREAD_BADGE")).toHaveLength(0));
});

test("who comes back on another day reads how old the notices are by then", async () => {
  await renderScreen(<NotificationsCenterScreen />, { network: network([notice("a", 0), notice("b", 1)]) });
  await screen.findByText("Today");
  jest.useFakeTimers({ doNotFake: ["setTimeout", "queueMicrotask", "setImmediate", "nextTick"] });
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  await act(async () => listeners.forEach((listener) => void listener("background")));
  jest.setSystemTime(addDays(new Date(), 1));
  await act(async () => listeners.forEach((listener) => void listener("active")));
  expect(screen.queryByText("Today")).toBeNull();
  expect(screen.getByLabelText(/Notice a\. 1 day ago$/)).toBeOnTheScreen();
  jest.useRealTimers();
});

test.each([
  ["leaves for good", false, ["Notice b"]],
  ["comes back when the server doesn't take it", true, ["Notice a", "Notice b"]],
])("a notice that is cleared %s", async (_case, isRefused, left) => {
  const { requests } = await renderScreen(<NotificationsCenterScreen />, {
    network: network([notice("a", 0), notice("b", 0)], isRefused),
  });
  const row = await screen.findByLabelText(/Notice a/);
  await waitFor(() => expect(row).toHaveProp("accessibilityActions", [{ name: "Clear", label: "Clear" }]));
  await act(async () => {
    await fireEvent(row, "accessibilityAction", { nativeEvent: { actionName: "Clear" } });
    await sleep(50);
  });
  await waitFor(() =>
    expect(requests.find(({ name }) => name === "NotificationsMarkAsInteracted")?.sent).toEqual({
      notificationIds: ["a"],
    }),
  );
  await waitFor(() => expect(titles()).toEqual(left));
});

test("more notices than come at once can all be reached, also past those that were cleared", async () => {
  const cleared = Array.from({ length: 50 }, (_, at) =>
    notice(`${at}`, 1, { interactedWithAt: read.readAt }),
  );
  const { requests } = await renderScreen(<NotificationsCenterScreen />, {
    network: network([...cleared, notice("last", 2)]),
  });
  await screen.findByText("Notice last");
  const asked = requests.filter(({ name }) => name === "NotificationsCenter").map(({ sent }) => sent.first);
  expect(asked).toEqual([50, 100]);
});

const announcement = createAnnouncementNotificationCard();
let client: ApolloClient;
function PageWithAnnouncement() {
  client = useApolloClient();
  useMarkAnnouncementsAsViewed([announcement]);
  return null;
}

test("announcements are no longer new once the user has left the page", async () => {
  const fragment = gql`fragment Seen on AnnouncementCard { id viewed }`;
  const from = { __typename: "AnnouncementCard", id: announcement.id };
  const { cover } = await renderScreen(<PageWithAnnouncement />);
  client.writeFragment({ fragment, data: { ...from, viewed: false } });
  await cover();
  expect(client.readFragment({ fragment, from })).toMatchObject({ viewed: true });
});

test.each([
  ["its own link", {}, "tovoapp://connect_account"],
  ["its first button's", { action: null }, "https://tovo.test/gmail"],
  ["nothing without either", { action: null, buttons: [] }, undefined],
])("an announcement opens %s", async (_case, changes, url) => {
  const open = jest.fn(async (_url: string) => undefined);
  const onPress = jest.fn();
  await renderApp(
    <AnnouncementLineItem
      item={createAnnouncementNotificationCard(changes)}
      deepLinksRouter={({ url }) => open(url)}
      openInAppLink={open}
      onPress={onPress}
    />,
  );
  const row = screen.queryByRole("button", { name: /^New\. Orders from elsewhere/ });
  if (row) await fireEvent.press(row);
  expect(open.mock.calls).toEqual(url ? [[url]] : []);
  expect(onPress).toHaveBeenCalledTimes(url ? 1 : 0);
});
