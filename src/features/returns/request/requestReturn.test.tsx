import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { renderScreen } from "@/testing/renderScreen";
import { RequestReturnScreen } from "./RequestReturnScreen";

const toast = sharedSlot("toastDescription", null);

const item = (id: string, quantity: number) => ({
  __typename: "ReturnableLineItem",
  quantity,
  lineItem: {
    __typename: "LineItem",
    id,
    sourceLineItemId: `source-${id}`,
    productTitle: id,
    variantTitle: null,
    image: null,
    unitPrice: null,
  },
});

const answerWith = (...items: object[]) => ({
  order: {
    __typename: "Order",
    id: "1",
    reze: null,
    orderManagementFeed: null,
    returnInformation: {
      __typename: "ReturnInformation",
      hasReturnPromise: false,
      returnableLineItems: { __typename: "ReturnableLineItemConnection", nodes: items },
      nonReturnableLineItems: null,
    },
  },
});

const answerTo = (...refusals: string[]) => ({
  orderRequestReturn: {
    __typename: "OrderRequestReturnPayload",
    userErrors: refusals.map((message) => ({ __typename: "UserError", message })),
  },
});

async function openForm(network: Record<string, unknown>) {
  const app = await renderScreen(<RequestReturnScreen route={{ params: { orderId: "1" } }} />, { network });
  const sent = () =>
    app.requests.filter(({ name }) => name === "OrderRequestReturn").map((request) => request.sent);
  return { ...app, sent };
}

async function tick(name: string, reason?: string) {
  await fireEvent.press(await screen.findByRole("checkbox", { name }));
  if (!reason) return;
  await fireEvent.press(screen.getAllByTestId("return-reason-select").at(-1) as never);
  await fireEvent.press(await screen.findByText(reason));
}
const submit = () => screen.getByRole("button", { name: "Ask for the return" });

test("a return is asked for once, however often somebody presses", async () => {
  let answer = () => {};
  const { sent } = await openForm({
    OrderReturnInformation: answerWith(item("gloves", 2), item("cap", 1)),
    OrderRequestReturn: () =>
      new Promise((resolve) => {
        answer = () => resolve(answerTo());
      }),
  });
  await tick("gloves", "It’s too small");
  await fireEvent.press(screen.getByTestId("quantity-select"));
  await fireEvent.press(await screen.findByText("2"));
  const button = submit();
  await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  await fireEvent.press(submit());
  await act(async () => answer());
  await waitFor(() => expect(toast.peek()).toMatchObject({ text: "Return requested" }));
  expect(sent()).toEqual([
    {
      id: "1",
      returnLineItems: [{ sourceLineItemId: "source-gloves", quantity: 2, returnReason: "SIZE_TOO_SMALL" }],
    },
  ]);
});

test("nothing goes back without a reason", async () => {
  const { sent } = await openForm({ OrderReturnInformation: answerWith(item("gloves", 2), item("cap", 1)) });
  await tick("gloves", "It’s too small");
  await tick("cap");
  await fireEvent.press(submit());
  expect(screen.getAllByText("Please say why.")).toHaveLength(1);
  expect(sent()).toEqual([]);
});

test.each([
  ["the store refuses", answerTo("Too late."), "Too late."],
  ["no word comes of it", { orderRequestReturn: null }, "That didn’t work. Please try again."],
  ["the server fails", new Error("Internal"), "That didn’t work. Please try again."],
])("when %s, the form stays with what can still go back", async (_, refusal, text) => {
  let items = [item("gloves", 2), item("cap", 1)];
  const { sent } = await openForm({
    OrderReturnInformation: () => answerWith(...items),
    OrderRequestReturn: refusal,
  });
  await tick("gloves", "It’s too small");
  await tick("cap", "It’s defective");
  items = [item("cap", 1)];
  await fireEvent.press(submit());
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error", text }));
  await waitFor(() => expect(screen.queryByRole("checkbox", { name: "gloves" })).toBeNull());
  await fireEvent.press(submit());
  await waitFor(() => expect(sent()).toHaveLength(2));
  expect(sent()[1]).toMatchObject({ returnLineItems: [{ sourceLineItemId: "source-cap" }] });
});

test("who has lost the connection keeps what they have chosen", async () => {
  let isLost = false;
  const { sent } = await openForm({
    OrderReturnInformation: () =>
      isLost ? new TypeError("Network request failed") : answerWith(item("cap", 1)),
    OrderRequestReturn: () => (isLost ? new TypeError("Network request failed") : answerTo()),
  });
  await tick("cap", "It’s defective");
  isLost = true;
  await fireEvent.press(submit());
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  await waitFor(() => expect(submit()).toBeEnabled());
  isLost = false;
  await fireEvent.press(submit());
  await waitFor(() => expect(toast.peek()).toMatchObject({ text: "Return requested" }));
  expect(sent().at(-1)).toMatchObject({ returnLineItems: [{ sourceLineItemId: "source-cap" }] });
});

test.each([
  ["can be asked", 0],
  ["can't be reached for a while", 3],
])("a return whose answer was lost is made once, also when the server %s", async (_case, failures) => {
  toast.value = null;
  let items = [item("gloves", 2), item("cap", 1)];
  let unreachable = 0;
  const lose = () => {
    throw new TypeError("Network request failed");
  };
  const { sent } = await openForm({
    OrderReturnInformation: () => (unreachable-- > 0 ? lose() : answerWith(...items)),
    OrderRequestReturn: () => {
      items = [item("gloves", 1), item("cap", 1)];
      unreachable = failures;
      return lose();
    },
  });
  await tick("gloves", "It’s too small");
  await fireEvent.press(submit());
  if (failures) {
    await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
    await fireEvent.press(submit());
  }
  await waitFor(() => expect(toast.peek()).toMatchObject({ text: "Return requested" }));
  expect(sent()).toHaveLength(1);
});

test("where nothing can go back, the form closes", async () => {
  // Here is no list of orders to go to.
  jest.spyOn(console, "error").mockImplementation();
  await openForm({ OrderReturnInformation: answerWith() });
  await waitFor(() => expect(toast.peek()).toMatchObject({ text: "There is nothing to return here." }));
});
