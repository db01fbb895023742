import type { ActionResult, MiniReze, TovoActions } from "@app/minis-platform";
import { act } from "@testing-library/react-native";
import { renderMini } from "@/testing/renderMini";
import { useOrders, useProductList, useRecommendedShops } from "./useAppData";

/** Draws a component that calls the hook; `result.current` is what it gave last. */
async function renderInMini<Result, Options>(
  useIt: (options: Options) => Result,
  options: Options,
  actions: Partial<TovoActions>,
) {
  // One object serves all renders and only its `current` is replaced. Read `result.current` anew
  // after each step, since values taken out of it earlier stay as they were.
  const result = {} as { current: Result };
  function Caller({ options }: { options: Options }) {
    result.current = useIt(options);
    return null;
  }
  const { rerender, calls } = await renderMini(<Caller options={options} />, { actions });
  return { result, calls, ask: (next: Options) => rerender(<Caller options={next} />) };
}

/**
 * The cursor alone decides whether more follows: `page([x], "1")` has a next page, `page([x])` is
 * the last.
 */
const page = <Data,>(data: Data, endCursor: string | null = null) =>
  ({ ok: true, data: { data, pageInfo: { hasNextPage: !!endCursor, endCursor } } }) as const;
const order = (name: string) => ({ id: name, name, lineItems: [], reze: null });

test("a list grows by each page once, and begins anew when it is asked for again", async () => {
  // Page b comes only when a cursor is sent, so a request that lost it would show up as a second
  // a.
  const getOrders = jest.fn(async ({ after }: { after?: string | null } = {}) =>
    after ? page([order("b")]) : page([order("a")], "1"),
  );
  const { result, ask } = await renderInMini(useOrders, { first: 1 }, { getOrders });
  const names = () => result.current.orders?.map(({ name }) => name).join(" ");
  await act(async () => {
    // Two calls at once must share one request, and the third comes when the list has already
    // ended. With the first page that makes two requests in all, as counted below.
    await Promise.all([result.current.fetchMore(), result.current.fetchMore()]);
    await result.current.fetchMore();
  });
  expect([names(), result.current.hasNextPage]).toEqual(["a b", false]);
  // A new object with equal options, which must not cause another request.
  await ask({ first: 1 });
  expect(getOrders).toHaveBeenCalledTimes(2);

  await act(() => result.current.refetch());
  expect([names(), result.current.hasNextPage]).toEqual(["a", true]);
  await ask({ first: 2 });
  // The first two calls were the pages a and b. Asking again skips the cache, whereas changed
  // options are sent without a fetch policy.
  expect(getOrders.mock.calls.slice(2)).toEqual([
    [{ first: 1, fetchPolicy: "network-only" }],
    [{ first: 2 }],
  ]);
});

test("a failure later on leaves the list as it is", async () => {
  // The first request takes the only answer, and each one after it is refused.
  const answers: Awaited<ReturnType<TovoActions["getOrders"]>>[] = [page([order("a")], "1")];
  const refused = { ok: false, error: { message: "Not now" } } as const;
  const getOrders = async () => answers.shift() ?? refused;
  const { result } = await renderInMini(useOrders, {}, { getOrders });
  const { fetchMore, refetch } = result.current;
  const before = { orders: [order("a")], hasNextPage: true, loading: false };

  // The caller learns of a failed `fetchMore` by the rejection alone, and `error` stays null. A
  // failed `refetch` rejects and sets `error` as well, yet the orders remain.
  await act(() => expect(fetchMore()).rejects.toThrow("useOrders: Not now"));
  expect(result.current).toMatchObject({ ...before, error: null });
  await act(() => expect(refetch()).rejects.toThrow("useOrders: Not now"));
  expect(result.current).toMatchObject({ ...before, error: { message: "useOrders: Not now" } });
});

test("a late answer to what was asked before is no answer", async () => {
  // Collects the resolvers in the order of the requests, so that the test can answer the second
  // before the first.
  const settle: ((answer: ActionResult<{ data: never; pageInfo: never }>) => void)[] = [];
  const getOrders = () => new Promise<never>((resolve) => settle.push(resolve as never));
  const { result, ask } = await renderInMini(useOrders, { first: 1 }, { getOrders });
  expect(result.current.loading).toBe(true);
  await ask({ first: 2 });
  await act(async () => settle[1]?.(page([order("new")], "1") as never));
  // The answer for `first: 1` arrives last and has no next page, so if it were taken, both the
  // orders and `hasNextPage` would give it away.
  await act(async () => settle[0]?.(page([order("old")]) as never));
  expect(result.current).toMatchObject({ orders: [order("new")], hasNextPage: true, loading: false });
});

// A page whose data is null means that the list wasn't found, which is an error. No page at all
// gives a null list without a message.
test.each([
  ["null", page(null), "useProductList: Product list not found"],
  ["nothing at all", { ok: true, data: null }, undefined],
])("a list for which the app answers %s", async (_case, answer, message) => {
  const getProductList = async () => answer as never;
  const { result } = await renderInMini(useProductList, { id: "1" }, { getProductList });
  expect(result.current.productList).toBeNull();
  expect(result.current.error?.message).toBe(message);
});

test("a recommended store stands once, at its first place and with its last record", async () => {
  const shops = [
    { id: "a", name: "Old" },
    { id: "b", name: "Other" },
    { id: "a", name: "New" },
  ] as MiniReze[];
  const getRecommendedShops = async () => page(shops);
  const { result } = await renderInMini(useRecommendedShops, {}, { getRecommendedShops });
  // The second record of a replaces the first where that stood, so New comes before Other and Old
  // is gone.
  expect(result.current.shops?.map(({ name }) => name)).toEqual(["New", "Other"]);
});
