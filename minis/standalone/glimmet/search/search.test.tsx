/*
 * Runs the search screen against a faked network whose second page fails once, and checks that the
 * footer's button still gets that page.
 */
import { fireEvent, screen, userEvent } from "@testing-library/react-native";
import { renderMini } from "@/testing/renderMini";
import { SearchScreen } from "./SearchScreen";

jest.mock("../useAppNavigation", () => ({ useAppNavigation: () => ({}) }));

/**
 * A null endCursor makes a last page; with a cursor there is a next one, which the footer needs to
 * show at all.
 */
const page = (id: string, endCursor: string | null) => ({
  productSearch: {
    nodes: [{ product: { __typename: "MarketplaceProduct", id, title: `Cream ${id}` } }],
    pageInfo: { hasNextPage: endCursor !== null, endCursor },
  },
});

test("a lost page of products can be asked for again", async () => {
  const further: unknown[] = [new TypeError("offline"), page("2", null)];
  const props = { route: { params: { query: "cream" } } } as unknown as Parameters<typeof SearchScreen>[0];
  await renderMini(<SearchScreen {...props} />, {
    network: {
      // Requests with a cursor take from further in turn, so the first fails and the retry gets
      // page 2.
      MinisProductSearch: ({ after }: Record<string, unknown>) => (after ? further.shift() : page("1", "a")),
    },
  });
  await fireEvent(await screen.findByText("Cream 1"), "endReached");
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByText("Cream 2");
});
