/*
 * Drives the add screen through its visible labels with a faked network, then checks what was
 * sent, what the user was told and what the cache holds. One helper fills in the form and presses
 * the button; the tests differ in the server's answer and the carrier chosen. The toast is read
 * from shared state, and the list from the cache, as this screen renders neither.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { cache } from "@/network/cache/cache";
import { renderScreen } from "@/testing/renderScreen";
import { AddDeliveryScreen } from "./AddDeliveryScreen";

const toast = sharedSlot("toastDescription", null);
/**
 * A text is matched as a pattern anywhere in the toast, so "was added" is enough for a longer
 * sentence.
 */
const hasTold = (text: string | RegExp) =>
  waitFor(() => expect(toast.value?.text).toEqual(expect.stringMatching(text)));

/**
 * The name doubles as the id, so the carrier in a sent input is easy to recognize.
 */
const carrier = (name: string, requiresPostalCodeForTracking: boolean) => ({
  __typename: "Carrier",
  id: name,
  name,
  imageUrl: null,
  requiresPostalCodeForTracking,
});
const parcel = { __typename: "Delivery", id: "9", name: "Boots", state: "CURRENT", status: "IN_TRANSIT" };

async function addPackage(answer: unknown, chosen = "Northwind") {
  // The slot is shared between the tests, and a toast left by the one before could satisfy the
  // next.
  toast.value = null;
  const { requests } = await renderScreen(<AddDeliveryScreen route={{}} />, {
    network: {
      ForwardingEmailAddress: { forwardingEmailAddress: null },
      SuggestCarriers: { suggestCarriers: [carrier("Northwind", false), carrier("Pigeon", true)] },
      DeliveryAdd: answer,
    },
  });
  // The spaces around the number are deliberate: the input that is sent must hold "NW4402177"
  // without them.
  await fireEvent.changeText(await screen.findByLabelText("Tracking number"), " NW4402177 ");
  await fireEvent.press(await screen.findByRole("button", { name: chosen }));
  await fireEvent.press(screen.getByRole("button", { name: "Add package" }));
  // Returns the inputs of the add requests alone, so an empty array means that the press sent
  // nothing.
  return requests.filter(({ name }) => name === "DeliveryAdd").map(({ sent }) => sent.input);
}

test("an added package is first in a list that nobody has loaded yet", async () => {
  const sent = await addPackage({ deliveryAdd: { delivery: parcel, userErrors: [] } });
  await hasTold("was added");
  expect(sent).toEqual([{ trackingCode: "NW4402177", carrier: "Northwind" }]);
  // Cache keys of a field can carry its arguments, so the lists are found by how their key begins.
  const lists = Object.entries(cache.extract().ROOT_QUERY ?? {}).filter(([key]) =>
    key.startsWith("deliveriesOrdersList"),
  );
  expect(lists).toMatchObject([[expect.any(String), { nodes: [{ __ref: "Delivery:9" }] }]]);
});

test("a carrier that wants a postal code gets one", async () => {
  const answer = { deliveryAdd: { delivery: parcel, userErrors: [] } };
  // Pigeon requires a postal code. The first press therefore sends nothing, and only the one after
  // the code is filled in gets through.
  expect(await addPackage(answer, "Pigeon")).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText("Postal code it goes to"), "97205");
  await fireEvent.press(screen.getByRole("button", { name: "Add package" }));
  await hasTold("was added");
});

/**
 * A refusal may still name a delivery, which separates a package that can be opened from one that
 * is merely known to exist.
 */
const refused = (code: string, delivery: object | null = null) => ({
  deliveryAdd: { delivery, userErrors: [{ code, message: "Refused" }] },
});
test.each([
  ["known, and named", refused("TRACKER_EXISTS", parcel), "You follow this package already.", true],
  ["known", refused("TRACKER_EXISTS"), "You follow this package already.", false],
  ["refused", refused("TRACKING_CODE_INVALID"), "Refused", false],
  ["a server's failure", new Error("Down for repairs"), "Down for repairs", false],
  ["a lost connection", () => Promise.reject(new TypeError("offline")), /went wrong/, false],
])(
  "%s: the user is told, and only a known package has the lists ask anew",
  async (_, answer, text, isNamed) => {
    const heard = jest.fn();
    const end = observeEventBus(["tracker_created"], heard);
    await addPackage(answer);
    await hasTold(text);
    // The toast has an action only if the server named the package. The event that one was created
    // follows the same rule.
    expect(!!toast.value?.onCta).toBe(isNamed);
    expect(heard).toHaveBeenCalledTimes(isNamed ? 1 : 0);
    end();
    // No list was loaded beforehand, and none of these outcomes may write one that holds just a
    // single package.
    expect(JSON.stringify(cache.extract().ROOT_QUERY)).not.toContain("deliveriesOrdersList");
  },
);
