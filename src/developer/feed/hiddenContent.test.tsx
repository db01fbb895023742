/*
 * Runs the hidden content screen against a scripted network, where the first attempt to unhide is
 * refused and the second accepted. Pages are handed out from a queue in the order of the requests,
 * and the variables of each request are recorded, so the test sees both what is shown and what was
 * asked for.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { renderScreen } from "@/testing/renderScreen";
import { UserHiddenContentScreen } from "./UserHiddenContentScreen";

const store = (id: string) => ({ __typename: "MerchantCard", reze: { __typename: "Reze", id, name: id } });
/**
 * Without a cursor it is the last page: `page(null, "Anvil")` has `hasNextPage` false.
 */
const page = (endCursor: string | null, ...stores: string[]) => ({
  userHiddenContent: {
    __typename: "ListSection",
    id: "hidden",
    items: {
      __typename: "ContentNodeConnection",
      nodes: stores.map(store),
      pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
    },
  },
});

const toast = () => sharedSlot("toastDescription", null).peek();

test("what is hidden comes page by page, and is taken back only when the server says so", async () => {
  const asked: unknown[] = [];
  const unhidden: unknown[] = [];
  // One outcome for each mutation, in order. An empty list of errors is what the action takes for
  // success.
  const outcomes = [[{ __typename: "UserError", message: "No" }], []];
  let answers = [page("next", "Loom"), page(null, "Anvil")];
  const told = jest.fn();
  const stop = observeEventBus(["feed_dev_server_action"], told);
  await renderScreen(<UserHiddenContentScreen />, {
    network: {
      UserHiddenContent: (variables: object) => {
        asked.push(variables);
        // An exhausted queue answers that there is no content at all, which empties the list at
        // the end.
        return answers.shift() ?? { userHiddenContent: null };
      },
      UserHiddenContentUnhide: (variables: object) => {
        unhidden.push(variables);
        return { outcome: { __typename: "UserHiddenContentUnhidePayload", userErrors: outcomes.shift() } };
      },
    },
  });
  await fireEvent(await screen.findByText("Loom"), "endReached");
  await screen.findByText("Anvil");
  expect(asked).toEqual([{}, { itemsAfter: "next" }]);

  // Filled again before the press, since a refused attempt renews the list too. Two rows are shown
  // and each page brings one, so the renewal takes both pages.
  answers = [page("next", "Loom"), page(null, "Anvil")];
  await fireEvent.press(screen.getByLabelText("Unhide Anvil"));
  await waitFor(() => expect(toast()).toMatchObject({ type: "error", text: "Error unhiding" }));
  // The event comes after a refusal as well.
  expect(told).toHaveBeenCalledTimes(1);

  // All that was shown is asked for anew, or the reader would be back at the first page.
  await waitFor(() => expect(asked.slice(2)).toEqual([{}, { itemsAfter: "next" }]));
  await fireEvent.press(await screen.findByLabelText("Unhide Anvil"));
  await waitFor(() => expect(toast()).toMatchObject({ type: "info", text: "Unhidden successfully" }));
  // Only the pressed store is named; the other lists are sent empty, not left out.
  expect(unhidden[1]).toEqual({ productIds: [], rezeIds: ["Anvil"], miniIds: [] });
  await waitFor(() => expect(screen.getByText("No hidden content")).toBeOnTheScreen());
  stop();
});
