import { OrderDeliveryStatus, OrderDeliveryType, OrderDisplayStatus, PaymentMethod } from "@app/schema";
import { fireEvent, screen, waitFor, within } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { cache } from "@/network/cache/cache";
import { isPageThere } from "@/platform/webPage";
import { Button } from "@/shared/components/buttons/Button";
import { renderScreen } from "@/testing/renderScreen";
import type { OrderInMenuFragment } from "./orderMenu.generated";
import { useOrderOverflowMenu } from "./useOrderOverflowMenu";
import { issueFormOf } from "./useReportOrderIssue";

jest.mock("@/platform/webPage", () => ({ isPageThere: jest.fn(async () => true) }));

const parcel = (trackingCode: string | null) => ({ id: trackingCode ?? "0", tracker: { trackingCode } });
const order = (changes: object = {}) =>
  ({
    id: "1",
    orderNumber: "#1001",
    corvaneOrderId: "71",
    isCorvaneOrder: true,
    createdAt: new Date().toISOString(),
    checkoutEmail: "mia+shop@tovo.example",
    billingAddress: { firstName: " Mia ", lastName: "Fox & Co" },
    deliveryType: OrderDeliveryType.delivery,
    deliveryStatus: OrderDeliveryStatus.in_transit,
    reze: { id: "7", policies: { returnPolicy: { embedUrl: "https://moss.example/returns" } } },
    deliveries: { nodes: [parcel("1Z"), parcel(null)] },
    ...changes,
  }) as unknown as OrderInMenuFragment;

const Page = ({ of }: { of: OrderInMenuFragment }) => (
  <Button text="Menu" accessibilityLabel="Menu" onPress={useOrderOverflowMenu(of)} />
);
async function openMenu(of: OrderInMenuFragment, network = {}) {
  const app = await renderScreen(<Page of={of} />, { network });
  await fireEvent.press(screen.getByText("Menu"));
  await screen.findByText("This order");
  return app;
}
const toast = sharedSlot("toastDescription", null);

test.each<[string, object, string[]]>([
  [
    "under way",
    {},
    ["Where it is", "Return policy", "Mark as delivered", "Archive", "Something’s wrong here"],
  ],
  [
    "that has come",
    { deliveryStatus: OrderDeliveryStatus.delivered, canUndoMarkAsDelivered: true },
    [
      "Where it is",
      "Return policy",
      "It hasn’t been delivered yet",
      "Archive",
      "Report a problem with this order",
    ],
  ],
  [
    "taken home from a store",
    {
      displayStatus: OrderDisplayStatus.purchased_in_store,
      deliveryStatus: OrderDeliveryStatus.fulfilled,
      deliveryType: OrderDeliveryType.pick_up,
      deliveries: null,
      reze: null,
    },
    ["Mark as picked up", "Archive", "Report a problem with this order"],
  ],
  [
    "that is long overdue, in the archive",
    { createdAt: "2026-01-05T10:00:00Z", archived: true, reze: null },
    ["Where it is", "Mark as delivered", "Take out of the archive", "Report a problem with this order"],
  ],
])("an order %s", async (_case, changes, texts) => {
  await openMenu(order(changes));
  const rows = screen.getAllByTestId("LIST_SHEET_ROW");
  expect(rows.map((row) => within(row).getByText(/./).props.children)).toEqual([
    ...texts,
    "Copy the order number",
    "Delete",
  ]);
});

test("a return policy that can't be read isn't offered", async () => {
  jest.mocked(isPageThere).mockResolvedValueOnce(false);
  await openMenu(order());
  expect(screen.queryByText("Return policy")).toBeNull();
});

const marked = (marks: object) => ({ __typename: "Order", id: "1", ...marks });

test.each([
  ["Archive", marked({ archived: true }), "OrderArchivedStateUpdate", "order_archived"],
  [
    "Mark as delivered",
    marked({ markedAsDelivered: true }),
    "OrderMarkAsDelivered",
    "order_marked_as_delivered",
  ],
  ["Delete", null, "OrderDelete", "order_deleted"],
] as const)("“%s” counts when only its answer is lost", async (text, now, operation, event) => {
  const heard = jest.fn();
  const stop = observeEventBus([event], heard);
  toast.value = null;
  const { cover } = await openMenu(order(), {
    [operation]: () => {
      throw new TypeError("Network request failed");
    },
    OrderMarks: { order: now },
  });
  await fireEvent.press(screen.getByText(text));
  if (!now) {
    const confirm = await screen.findByTestId("ALERT_DESTRUCTIVE");
    await cover();
    await fireEvent.press(confirm);
  }
  await waitFor(() => expect(heard).toHaveBeenCalled());
  expect(toast.peek()?.type).not.toBe("error");
  stop();
});

test("an order that the server keeps stays open, and the user is told", async () => {
  const refusal = {
    orderDelete: {
      __typename: "OrderPayload",
      userErrors: [{ __typename: "UserError", field: null, message: "No" }],
    },
  };
  const { requests } = await openMenu(order(), { OrderDelete: refusal });
  await fireEvent.press(screen.getByText("Delete"));
  await fireEvent.press(await screen.findByTestId("ALERT_DESTRUCTIVE"));
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  expect(requests.filter(({ name }) => name === "OrderDelete")).toHaveLength(1);
  screen.getByText("Menu");
});

test("a deleted order stays known until its page has gone", async () => {
  const done = { orderDelete: { __typename: "OrderPayload", userErrors: [] } };
  const { cover, unmount } = await openMenu(order(), { OrderDelete: done });
  cache.restore({ "Order:1": { __typename: "Order", id: "1" } });
  await fireEvent.press(screen.getByText("Delete"));
  const confirm = await screen.findByTestId("ALERT_DESTRUCTIVE");
  // The user has gone on before the answer comes.
  await cover();
  await fireEvent.press(confirm);
  await waitFor(() => expect(toast.peek()).toMatchObject({ text: "Order deleted" }));
  expect(cache.extract()["Order:1"]).toBeDefined();
  await unmount();
  expect(cache.extract()["Order:1"]).toBeUndefined();
});

test.each([
  ["0.5", "This order can’t be deleted yet"],
  ["1.0", "Delete this order?"],
])("with %s of its instalments paid: %s", async (paymentProgress, title) => {
  const plan = { __typename: "InstallmentsDetails", paymentProgress };
  const orderPayments = [{ id: "1", paymentMethod: PaymentMethod.tovo_pay_installments }];
  await openMenu(order({ orderPayments }), {
    InstallmentsPlanOfOrder: { order: { installmentsDetails: plan } },
  });
  await fireEvent.press(screen.getByText("Delete"));
  await screen.findByText(title);
});

test("the form for a problem gets every value whole, and none that is missing", () => {
  expect(issueFormOf(order())).toMatch(
    /\?buyer=routing&utm_source=tovo_app&order_id=71&customer_name=Mia%20Fox%20%26%20Co&customer_email=mia%2Bshop%40tovo\.example$/,
  );
});
