import { signal } from "@preact/signals-react";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderScreen } from "@/testing/renderScreen";
import { OrdersNotifications } from "./OrdersNotifications";
import { useOrdersNotices } from "./useOrdersNotices";

const notice = (id: string, fields: object = {}) => ({
  __typename: "NotificationItem",
  id,
  title: `Notice ${id}`,
  type: "gmail_account_disconnected",
  readAt: null,
  interactedWithAt: null,
  action: { __typename: "ResourceAction", url: "tovoapp://connect_account/gmail" },
  ...fields,
});
const done = { __typename: "NotificationsMarkAsReadPayload", userErrors: [] };
const network = (...nodes: object[]) => ({
  OrdersNotifications: { notificationFeed: { __typename: "NotificationFeed", nodes } },
  NotificationsMarkAsRead: { notificationsMarkAsRead: done },
  NotificationsMarkAsInteracted: {
    notificationsMarkAsInteracted: { ...done, __typename: "NotificationsMarkAsInteractedPayload" },
  },
  UnreadNotificationsCount: { notificationFeed: { __typename: "NotificationFeed", unreadCount: 0 } },
});
const isListLoading = signal(false);
const again: { refetch?: () => Promise<unknown> } = {};
function Notices() {
  const { notices, refetchNotices } = useOrdersNotices(isListLoading);
  again.refetch = refetchNotices;
  return <OrdersNotifications data={notices} />;
}

test("notices count as read once the user has left them", async () => {
  const { requests, cover } = await renderScreen(<Notices />, {
    network: network(notice("new"), notice("read", { readAt: "2026-01-01" })),
  });
  await screen.findByText("Notice new");
  const marked = () => requests.filter(({ name }) => name === "NotificationsMarkAsRead");
  expect(marked()).toEqual([]);
  await cover();
  await waitFor(() => expect(marked().map(({ sent }) => sent)).toEqual([{ notificationIds: ["new"] }]));
});

test("a notice that comes while the list is shown waits until the user comes back", async () => {
  const nodes: object[] = [];
  const { requests, cover, comeBack } = await renderScreen(<Notices />, {
    network: {
      ...network(),
      OrdersNotifications: () => ({
        notificationFeed: { __typename: "NotificationFeed", nodes: [...nodes] },
      }),
    },
  });
  await waitFor(() => expect(requests.some(({ name }) => name === "OrdersNotifications")).toBe(true));
  await act(async () => undefined);
  nodes.push(notice("late"));
  await act(async () => again.refetch?.());
  expect(screen.queryByText("Notice late")).toBeNull();
  await cover();
  await comeBack();
  await screen.findByText("Notice late");
});

test("a lost mailbox is connected from the open stack, which the user comes back to", async () => {
  const open = jest.fn().mockResolvedValue(undefined);
  urlNavigationFunction.navigate = open;
  await renderScreen(<Notices />, {
    network: network(
      notice("gmail"),
      notice("door", { type: "x", action: { __typename: "ResourceAction", url: "tovoapp://order/1" } }),
      notice("last"),
    ),
  });
  await fireEvent.press(await screen.findByLabelText(/Show all 3 notices/));
  await fireEvent.press(await screen.findByText("Notice gmail"));
  await waitFor(() => expect(screen.queryByText("Notice gmail")).toBeNull());
  screen.getByText("Show less");

  await fireEvent.press(screen.getByText("Notice door"));
  await waitFor(() => expect(screen.queryByText("Show less")).toBeNull());
  expect(open.mock.calls.map(([{ url }]) => url)).toEqual([
    "tovoapp://connect_account/gmail",
    "tovoapp://order/1",
  ]);
  urlNavigationFunction.navigate = undefined;
});
