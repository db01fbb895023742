/*
 * Exercises the carrier lookup through a component that renders nothing, and checks which events
 * of a delivery count as a carrier's. The hook is called directly, and its latest result is read
 * after each step. Requests are counted to show when typing reaches the server.
 */
import { act, waitFor } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { trackingEventStatus } from "./trackingEventStatus";
import { useCarriers } from "./useCarriers";

/**
 * Reassigned on each render, so the tests must read it anew after an act; a copy kept from before
 * would be stale.
 */
let form: ReturnType<typeof useCarriers>;
function Form() {
  form = useCarriers();
  return null;
}
const carrier = (name: string) => ({
  __typename: "Carrier",
  id: name,
  name,
  imageUrl: null,
  requiresPostalCodeForTracking: false,
});
const names = () => form.carriers.map(({ name }) => name);
/**
 * Waits 400 ms of real time, so that a delayed lookup has had its chance before a test claims that
 * nothing happened.
 */
const pause = () => act(async () => new Promise((done) => setTimeout(done, 400)));

test("carriers follow what was typed last, by number or by name", async () => {
  const { requests } = await renderApp(<Form />, {
    network: {
      SuggestCarriers: ({ input }: { input?: { text: string } }) => ({
        suggestCarriers: [carrier(`For ${input?.text}`)],
      }),
      Carriers: { carriers: { nodes: [carrier("Northwind Parcel"), carrier("Pigeon & Co")] } },
    },
  });
  // Five characters are too few to ask about, so even after the pause there is no request.
  await act(async () => form.suggestCarriers("NW440"));
  await pause();
  expect(requests).toHaveLength(0);

  // Two numbers in quick succession make one request, and it is for the later one.
  await act(async () => form.suggestCarriers("NW4402"));
  await act(async () => form.suggestCarriers("NW44021"));
  await waitFor(() => expect(names()).toEqual(["For NW44021"]));
  expect(requests).toHaveLength(1);

  // The search ignores case: "PIG" finds "Pigeon & Co" and leaves out "Northwind Parcel".
  await act(async () => form.searchCarriers("PIG"));
  await waitFor(() => expect(names()).toEqual(["Pigeon & Co"]));
  // Two letters that match no carrier count as unknown, while a single "P" is too short to be
  // judged.
  await act(async () => form.searchCarriers("PX"));
  await waitFor(() => expect(form.isUnknown).toBe(true));
  await act(async () => form.searchCarriers("P"));
  expect(form.isUnknown).toBe(false);
});

test("an answer for what was typed before is dropped", async () => {
  // Keeps the resolver of the pending request, so the test decides when the answer arrives.
  let answer = (_: object) => {};
  await renderApp(<Form />, {
    network: { SuggestCarriers: () => new Promise<object>((resolve) => (answer = resolve)) },
  });
  await act(async () => form.suggestCarriers("NW4402"));
  await pause();
  // By now the request for "NW4402" is under way. The shorter number asks for nothing itself, but
  // it must still make the late answer void.
  await act(async () => form.suggestCarriers("NW440"));
  await act(async () => answer({ suggestCarriers: [carrier("Late")] }));
  await pause();
  expect(names()).toEqual([]);
});

test("what only stores say of a package is no state of a carrier", () => {
  // A status that carriers share passes through unchanged, and one known only to stores becomes
  // undefined.
  expect(["in_transit", "ready_for_pickup"].map((status) => trackingEventStatus(status as never))).toEqual([
    "in_transit",
    undefined,
  ]);
});
