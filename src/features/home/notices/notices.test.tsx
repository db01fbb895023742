import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sleep } from "@/core/lib/sleep";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { renderScreen } from "@/testing/renderScreen";
import { HomeFeedNotificationStack } from "./HomeFeedNotificationStack";

const notice = (id: string, changes: object = {}) => ({
  __typename: "NotificationItem",
  id,
  title: `Notice ${id}`,
  type: "delivery_delayed",
  interactedWithAt: null as string | null,
  action: { __typename: "ResourceAction", url: "tovoapp://orders" },
  ...changes,
});
const verification = notice("verify", { type: "pay_escrow_verification_required" });
const escrow = (status?: string) => ({
  payEscrowInfo: status ? { __typename: "PayEscrowInfo", status, maskedPhoneNumber: null, reze: null } : null,
});

/** A server that remembers what was pressed and cleared. */
function network(notices: ReturnType<typeof notice>[], PayEscrowInfo: unknown) {
  const nodes = notices.map((node) => ({ ...node }));
  return {
    PayEscrowInfo,
    HomeFeedNotifications: () => ({
      notificationFeed: { __typename: "NotificationFeed", nodes: nodes.map((node) => ({ ...node })) },
    }),
    NotificationsMarkAsInteracted: ({ notificationIds }: { notificationIds?: string[] }) => {
      for (const node of nodes) if (notificationIds?.includes(node.id)) node.interactedWithAt = "2026-01-01";
      return {
        notificationsMarkAsInteracted: {
          __typename: "NotificationsMarkAsInteractedPayload",
          userErrors: [],
        },
      };
    },
  };
}
/** Until the card has gone. */
const clear = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    await fireEvent.press(element);
    await sleep(50);
  });
const shown = () => screen.queryAllByText(/^Notice/).map(({ props }) => props.children);
const settled = (requests: { name: string }[]) =>
  waitFor(() => expect(new Set(requests.map(({ name }) => name)).size).toBe(2));

test.each([
  ["nothing without an escrow", escrow(), []],
  ["nothing when the escrow is unknown", new Error("busy"), []],
  ["no verification once it is done", escrow("COMPLETED"), ["Notice late"]],
  ["the verification while it is due", escrow("PENDING"), ["Notice verify", "Notice late"]],
])("home shows %s", async (_case, PayEscrowInfo, titles) => {
  const done = notice("done", { interactedWithAt: "2026-01-01" });
  const { requests } = await renderScreen(<HomeFeedNotificationStack />, {
    network: network([done, verification, notice("late")], PayEscrowInfo),
  });
  await settled(requests);
  const more = titles.length > 1 && (await screen.findByLabelText(/Show all 2 notices/));
  if (more) await fireEvent.press(more);
  await waitFor(() => expect(shown()).toEqual(titles));
});

test("a notice that was opened leaves, one that could not be opened stays", async () => {
  const open = jest.fn().mockRejectedValueOnce(new Error("no such page")).mockResolvedValue(undefined);
  urlNavigationFunction.navigate = open;
  const { requests } = await renderScreen(<HomeFeedNotificationStack />, {
    network: network([notice("late")], escrow("COMPLETED")),
  });
  const marked = () => requests.filter(({ name }) => name === "NotificationsMarkAsInteracted");
  await fireEvent.press(await screen.findByText("Notice late"));
  expect(open).toHaveBeenCalledWith({ url: "tovoapp://orders", fromDeeplink: undefined });
  expect(marked()).toHaveLength(0);

  await clear(screen.getByText("Notice late"));
  expect(shown()).toEqual([]);
  expect(marked()[0]?.sent).toEqual({ notificationIds: ["late"] });
  urlNavigationFunction.navigate = undefined;
});

test("an open stack is cleared one by one, or at once", async () => {
  const { requests } = await renderScreen(<HomeFeedNotificationStack />, {
    network: network([notice("1"), notice("2"), notice("3")], escrow("COMPLETED")),
  });
  await fireEvent.press(await screen.findByLabelText(/Show all 3 notices/));
  await clear(screen.getAllByLabelText("Dismiss")[1] as never);
  expect(shown()).toEqual(["Notice 1", "Notice 3"]);
  await clear(screen.getByText("Clear all"));
  expect(shown()).toEqual([]);
  await waitFor(() =>
    expect(
      requests.filter(({ name }) => name === "NotificationsMarkAsInteracted").map(({ sent }) => sent),
    ).toEqual([{ notificationIds: ["2"] }, { notificationIds: ["1", "3"] }]),
  );
});

test("notices stay when they are asked for again without a connection", async () => {
  const online = network([notice("late")], escrow("COMPLETED"));
  let isOffline = false;
  const whileOnline = (answer: unknown) => () => {
    if (isOffline) throw new Error("offline");
    return typeof answer === "function" ? answer() : answer;
  };
  const { cover, comeBack, requests } = await renderScreen(<HomeFeedNotificationStack />, {
    network: {
      PayEscrowInfo: whileOnline(online.PayEscrowInfo),
      HomeFeedNotifications: whileOnline(online.HomeFeedNotifications),
    },
  });
  await screen.findByText("Notice late");
  isOffline = true;
  const asked = requests.length;
  await cover();
  await comeBack();
  await waitFor(() => expect(requests.length).toBeGreaterThan(asked));
  await act(() => sleep(50));
  screen.getByText("Notice late");
});
