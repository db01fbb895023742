// What minis are told, and that the app is told the same.
import assert from "node:assert/strict";
import { beforeEach, test } from "node:test";
import { runServer } from "./testing.mts";

const server = await runServer();
let accessToken = "";
beforeEach(async () => {
  await server.reset();
  accessToken = await server.signInAsShopper();
});

const askApp = (query: string) => server.send(query, accessToken);
const askMini = (query: string, mini = "wardly") =>
  server.send(query, accessToken, { headers: { "x-tovo-mini-handle": mini }, api: "/minis/graphql" });

test("what the app saves is a mini's favourite, by the variant that takes it back", async () => {
  const favorites = async (paging: string) => {
    const fields = "nodes { id defaultVariant { id isFavorited } } pageInfo { hasNextPage endCursor }";
    const { currentUser } = await askMini(`{ currentUser { favoritedProducts(${paging}) { ${fields} } } }`);
    return currentUser.favoritedProducts;
  };
  await askApp(
    'mutation { productListAddItem(brokerId: "1001", variantId: "10010413") { productListItem { id } } }',
  );
  const first = await favorites("first: 20");
  assert.deepEqual(first.nodes[0], {
    id: "gid://corvane/Product/100104",
    defaultVariant: { id: "gid://corvane/ProductVariant/10010413", isFavorited: true },
  });
  const rest = await favorites(`first: 40, after: "${first.pageInfo.endCursor}"`);
  assert.deepEqual([rest.nodes.length, rest.pageInfo.hasNextPage], [26, false]);

  await askApp('mutation { productListRemoveItem(variantId: "10010413") { deletedProductListItem { id } } }');
  assert.notEqual((await favorites("first: 1")).nodes[0].id, "gid://corvane/Product/100104");
});

test("a search takes any of its words, and narrows and sorts what it finds", async () => {
  const search = async (parameters: string) => {
    const fields = "id price { amount } variants { nodes { selectedOptions { value } } }";
    const { productSearch } = await askMini(
      `{ productSearch(${parameters}) { nodes { product { ${fields} } } } }`,
    );
    return productSearch.nodes.map(({ product }: { product: object }) => product);
  };
  assert.ok((await search('query: "robe unheard"')).length > 0);
  assert.deepEqual(await search('query: "unheard"'), []);
  const cheapest = await search("filters: { shoeSizes: [SIZE_7] }, sortBy: PRICE_LOW_TO_HIGH, first: 5");
  const prices = cheapest.map(({ price }: { price: { amount: string } }) => Number(price.amount));
  assert.deepEqual(
    prices,
    prices.toSorted((a: number, b: number) => a - b),
  );
  for (const product of cheapest) assert.match(JSON.stringify(product), /"US 7"/);
});

test("content made in a mini is found by its link, and made once", async () => {
  const create = async (rest: string) => {
    const wish = `title: "Trip", imageUrl: "https://cdn.example/a.jpg", visibility: [LINKABLE], ${rest}`;
    const { contentCreate } = await askMini(
      `mutation { contentCreate(${wish}) { content { publicId shareableUrl } userErrors { code } } }`,
    );
    return contentCreate;
  };
  const { content } = await create('externalId: "7"');
  assert.ok(content.shareableUrl.endsWith(`/mc/${content.publicId}`));
  const { minisContent } = await askApp(
    `{ minisContent(identifiers: [{ publicId: "${content.publicId}" }]) { mini { handle } } }`,
  );
  assert.deepEqual(minisContent, [{ mini: { handle: "wardly" } }]);
  assert.deepEqual((await create('externalId: "7"')).userErrors, [{ code: "DUPLICATE_EXTERNAL_ID" }]);
  assert.deepEqual((await create('productIds: ["1"]')).userErrors, [{ code: "INELIGIBLE_PRODUCTS" }]);
});

test("each mini keeps metafields of its own", async () => {
  const set = async (key: string) => {
    const { userMetafieldsSet } = await askMini(
      `mutation { userMetafieldsSet(key: "${key}", value: "blue") { userErrors { code } } }`,
    );
    return userMetafieldsSet.userErrors;
  };
  const fields = "{ userMetafields { key value } }";
  assert.deepEqual(await set("colour"), []);
  assert.deepEqual(await set("no key"), [{ code: "DEFINITION_NOT_FOUND" }]);
  assert.deepEqual((await askMini(fields)).userMetafields, [{ key: "colour", value: "blue" }]);
  assert.deepEqual((await askMini(fields, "other")).userMetafields, []);
});
