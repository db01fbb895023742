import { DeliveryFlag, DeliveryMethodType, DeliveryState } from "@app/schema";
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { LIST_SHEET_ROW_TEST_ID } from "@/shared/components/sheets/ListSheetRows";
import { renderScreen } from "@/testing/renderScreen";
import { DeliveryScreenHeader } from "./DeliveryScreenHeader";
import type { DeliveryHeaderFragment } from "./deliveryMenu.generated";

const { CAN_BE_MARKED_AS_DELIVERED, CAN_UNDO_MARK_AS_DELIVERED, CAN_DELETE } = DeliveryFlag;

async function openMenu(fields: object, network = {}) {
  const delivery = { __typename: "Delivery", id: "9", ...fields } as DeliveryHeaderFragment;
  const app = await renderScreen(<DeliveryScreenHeader delivery={delivery} />, { network });
  await fireEvent.press(screen.getByRole("button", { name: "More for this package" }));
  await screen.findByText("This package");
  return app;
}

test.each<[string, object, string[]]>([
  [
    "on its way",
    {
      sellerName: "Moss",
      order: { id: "1", reze: { id: "7" } },
      deliveryFlags: [CAN_BE_MARKED_AS_DELIVERED, CAN_UNDO_MARK_AS_DELIVERED],
      tracker: { carrierInfo: { phone: " +1 800 " } },
    },
    ["Contact Moss", "Mark as delivered", "Something’s wrong here", "Call the carrier"],
  ],
  [
    "fetched, and archived",
    {
      state: DeliveryState.ARCHIVED,
      deliveryMethodType: DeliveryMethodType.PICK_UP,
      deliveryFlags: [CAN_UNDO_MARK_AS_DELIVERED],
      tracker: { carrierInfo: { phone: " " } },
    },
    ["Take out of the archive", "I haven’t picked it up yet", "Something’s wrong here"],
  ],
])("the menu of a package that is %s", async (_, fields, texts) => {
  await openMenu(fields);
  const rows = screen.getAllByTestId(LIST_SHEET_ROW_TEST_ID);
  expect(rows).toHaveLength(texts.length);
  for (const text of texts) screen.getByText(text);
});

const toast = sharedSlot("toastDescription", null);

test("a package that the server keeps stays, and the menu goes only with the user's yes", async () => {
  const refusal = { __typename: "UserError", field: null, message: "No" };
  await openMenu(
    { deliveryFlags: [CAN_DELETE] },
    { DeliveryDelete: { deliveryDelete: { __typename: "DeliveryPayload", userErrors: [refusal] } } },
  );
  await fireEvent.press(screen.getByText("Delete"));
  await fireEvent.press(await screen.findByText("Keep it"));
  await fireEvent.press(screen.getByText("Delete"));
  await fireEvent.press(await screen.findByTestId("ALERT_DESTRUCTIVE"));
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  expect(screen.queryByText("This package")).toBeNull();
  screen.getByTestId("DeliveryScreenHeader");
});

const pickup = { deliveryMethodType: DeliveryMethodType.PICK_UP };
const pickedUp = { delivery: { __typename: "Delivery", id: "9", status: "PICKED_UP", ...pickup } };
const archived = { delivery: { __typename: "Delivery", id: "9", state: "ARCHIVED" } };

test.each<[string, DeliveryFlag, string, object, "info" | "error"]>([
  ["Archive", DeliveryFlag.CAN_BE_ARCHIVED, "DeliveryArchivedStateUpdate", archived, "info"],
  ["Mark as picked up", CAN_BE_MARKED_AS_DELIVERED, "DeliveryMarkAsDelivered", pickedUp, "info"],
  [
    "I haven’t picked it up yet",
    CAN_UNDO_MARK_AS_DELIVERED,
    "DeliveryMarkAsDeliveredUndo",
    pickedUp,
    "error",
  ],
  ["Delete", CAN_DELETE, "DeliveryDelete", { delivery: null }, "info"],
])(
  "after “%s” without an answer the package tells what became of it",
  async (text, flag, operation, now, type) => {
    toast.value = null;
    const { requests, cover } = await openMenu(
      { deliveryFlags: [flag], ...pickup },
      {
        [operation]: () => {
          throw new TypeError("Network request failed");
        },
        DeliveryMarks: now,
      },
    );
    await fireEvent.press(screen.getByText(text));
    if (flag === CAN_DELETE) {
      const confirm = await screen.findByTestId("ALERT_DESTRUCTIVE");
      await cover();
      await fireEvent.press(confirm);
    }
    await waitFor(() => expect(requests.map(({ name }) => name)).toContain("DeliveryMarks"));
    await waitFor(() => expect(toast.peek()).toMatchObject({ type }));
  },
);
