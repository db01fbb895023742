import { ApolloClient, ApolloLink, gql } from "@apollo/client";
import { AppState } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { keyValueStore } from "@/platform/keyValueStore";
import { cache } from "./cache";
import { SavedCache } from "./SavedCache";

beforeEach(() => cache.reset());

test("a product is known by its product id, and one without stays where it is named", () => {
  const query = gql`query Products { first { id productId title } second { id productId } third { id title } }`;
  const product = { __typename: "UniversalProduct", id: "1", productId: "p" };
  cache.writeQuery({ query, data: { first: { ...product, title: "Tea" }, second: product, third: null } });
  cache.writeQuery({
    query,
    data: {
      first: { ...product, id: "2", title: "Silk" },
      second: { ...product, id: "2" },
      third: { __typename: "UniversalProduct", id: "3", title: "Cup" },
    },
  });
  expect(Object.keys(cache.extract())).toEqual(['UniversalProduct:{"productId":"p"}', "ROOT_QUERY"]);
  expect(cache.readQuery({ query })).toMatchObject({
    first: { id: "2", title: "Silk" },
    third: { title: "Cup" },
  });
});

test("an answer that tells less of an amount leaves the rest", () => {
  const whole = gql`query Balance { balance { amount currencyCode } }`;
  const part = gql`query Balance { balance { amount } }`;
  cache.writeQuery({
    query: whole,
    data: { balance: { __typename: "MoneyV2", amount: "5", currencyCode: "EUR" } },
  });
  cache.writeQuery({ query: part, data: { balance: { __typename: "MoneyV2", amount: "6" } } });
  expect(cache.readQuery({ query: whole })).toMatchObject({ balance: { amount: "6", currencyCode: "EUR" } });
});

test("each store has its own entry for all of its products, whose ids are the same", () => {
  const query = gql`query Store($id: ID!) { reze(id: $id) { id navigationItems { id title } } }`;
  const item = { __typename: "StoreNavigationItem", id: "reze_all" };
  for (const id of ["1", "2"]) {
    const reze = { __typename: "Reze", id, navigationItems: [{ ...item, title: `All of ${id}` }] };
    cache.writeQuery({ query, variables: { id }, data: { reze } });
  }
  expect(cache.readQuery({ query, variables: { id: "1" } })).toMatchObject({
    reze: { navigationItems: [{ title: "All of 1" }] },
  });
});

test("each screen has its own promotions", () => {
  const query = gql`query Promotions($screenName: String, $first: Int) { promotions(screen: $screenName, first: $first) }`;
  const write = (variables: object, promotions: string) =>
    cache.writeQuery({ query, variables, data: { promotions } });
  write({ screenName: "cart", first: 1 }, "cart");
  write({ first: 1 }, "default");
  const read = (variables: object) =>
    cache.readQuery<{ promotions: string }>({ query, variables })?.promotions;
  expect([{ screenName: "cart", first: 9 }, {}, { screenName: "home" }].map(read)).toEqual([
    "cart",
    "default",
    undefined,
  ]);
});

describe("the saved copy", () => {
  const query = gql`query Names { a b }`;
  const names = (from: SavedCache) => from.readQuery({ query, returnPartialData: true });
  /** A cache like that of the next start. */
  const start = () => new SavedCache({});
  const restored = () => sleep(10);

  async function save(data: object) {
    const before = start();
    await restored();
    before.writeQuery({ query, data });
    await before.save();
  }

  test("is taken when the app goes to the background", async () => {
    const listen = jest.spyOn(AppState, "addEventListener");
    const before = start();
    before.writeQuery({ query, data: { a: "1", b: "2" } });
    const [, changed] = listen.mock.calls.at(-1) ?? [];
    changed?.("background");
    await restored();
    const next = start();
    expect(names(next)).toBeNull();
    await restored();
    expect(names(next)).toEqual({ a: "1", b: "2" });
  });

  test("does not undo what the server answered meanwhile", async () => {
    await save({ a: "old", b: "old" });
    const next = start();
    next.writeQuery({ query: gql`query Names { a }`, data: { a: "new" } });
    await restored();
    expect(names(next)).toEqual({ a: "new", b: "old" });
  });

  test("is gone after a clear, also when it was just being read", async () => {
    await save({ a: "1", b: "2" });
    const next = start();
    const client = new ApolloClient({ cache: next, link: ApolloLink.empty() });
    client.onClearStore(() => next.purge());
    await client.clearStore();
    const afterwards = start();
    await restored();
    expect([names(next), names(afterwards)]).toEqual([null, null]);
    expect((await keyValueStore.getAllKeys()).filter((key) => key.startsWith("graphqlCache"))).toEqual([]);
  });

  test.each(["{", "5", "[]", '{"ROOT_QUERY":"a"}'])("of %s counts as none", async (text) => {
    await keyValueStore.setItem("graphqlCache", text);
    const next = start();
    await restored();
    expect(names(next)).toBeNull();
    next.writeQuery({ query, data: { a: "1", b: "2" } });
    expect(names(next)).toEqual({ a: "1", b: "2" });
  });

  test("has of each feed the first page, and leaves open where it goes on", async () => {
    const before = start();
    await restored();
    const feed = gql`query Feed($first: Int) {
      feed(id: "home") { sections(first: $first) { nodes { id } pageInfo { hasNextPage endCursor } } }
    }`;
    const variables = { first: 2 };
    const sections = (ids: number[], pageInfo: object) => ({
      feed: {
        __typename: "Feed",
        sections: { nodes: ids.map((id) => ({ __typename: "Shelf", id })), pageInfo },
      },
    });
    const read = (from: SavedCache) => from.readQuery({ query: feed, variables });

    const first = sections([1, 2], { hasNextPage: true, endCursor: "2" });
    before.writeQuery({ query: feed, variables, data: first });
    await before.save();
    const next = start();
    await restored();
    expect(read(next)).toEqual(first);

    before.writeQuery({
      query: feed,
      variables,
      data: sections([1, 2, 3], { hasNextPage: false, endCursor: "3" }),
    });
    await before.save();
    const later = start();
    await restored();
    expect(read(later)).toEqual(sections([1, 2], { hasNextPage: true, endCursor: null }));
  });

  test("leaves out whole answers that would not fit, not parts of a list", async () => {
    const before = start();
    await restored();
    const lists = gql`query Lists { long { id text } short { id text } }`;
    const item = (id: number) => ({ __typename: "Item", id, text: "é".repeat(900_000) });
    before.writeQuery({ query: lists, data: { long: [0, 1, 2].map(item), short: [2, 3].map(item) } });
    await before.save();
    const next = start();
    await sleep(50);
    expect(next.readQuery({ query: gql`query Long { long { id } }` })).toBeNull();
    expect(next.readQuery({ query: gql`query Short { short { id } }` })).toMatchObject({
      short: [{ id: 2 }, { id: 3 }],
    });
  });
});
