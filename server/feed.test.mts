import assert from "node:assert/strict";
import { globSync, readFileSync } from "node:fs";
import { test } from "node:test";
import { parse, print, separateOperations } from "graphql";
import { runServer } from "./testing.mts";

// The app's own operations, so that the samples answer what it really asks for.
const source = `${import.meta.dirname}/../src`;
const operations = separateOperations(
  parse(
    globSync("**/*.graphql", { cwd: source })
      .map((file) => readFileSync(`${source}/${file}`, "utf8"))
      .join("\n"),
  ),
);

const server = await runServer();

/** Sends one of the app's operations by its name, or another one as it is written. */
async function send(
  operation: string,
  variables: object = {},
  accessToken = "",
  headers: Record<string, string> = {},
) {
  const known = operations[operation];
  return server.send(known ? print(known) : operation, accessToken, { variables, headers });
}

const signIn = server.signInAsShopper;

function typenames(value: unknown, found = new Set<string>()) {
  if (typeof value !== "object" || value === null) return found;
  if ("__typename" in value) found.add(String(value.__typename));
  for (const child of Object.values(value)) typenames(child, found);
  return found;
}

test("the sample feeds show every kind that a feed can hold", async () => {
  const token = await signIn();
  const found = typenames(await send("FeedQuery", { id: "showcase" }, token));
  const deliveries = { sectionGid: "gid://tovoapp/HomeFeed/order_tracking_deliveries" };
  typenames(await send("FeedSection", deliveries, token), found);

  const unions = ["FeedSection", "SectionAction", "SectionSubject", "SectionUnderlay", "SectionFooter"];
  unions.push("HeaderSubtitle", "HeaderPrimaryAction", "HeaderAction", "FooterAction", "ContentNode");
  for (const name of unions) {
    const { __type } = await send(
      `query Kinds { __type(name: "${name}") { possibleTypes { name } } }`,
      {},
      token,
    );
    const missing = __type.possibleTypes.filter((kind: { name: string }) => !found.has(kind.name));
    assert.deepEqual(missing, [], name);
  }
});

test("pages of sections and of their cards follow each other, and what was sent away stays away", async () => {
  const token = await signIn();
  const home = async (variables: object) => (await send("HomeFeed", variables, token)).feed.sections;
  const all = await home({});
  const first = await home({ first: 3 });
  const second = await home({ first: 3, after: first.pageInfo.endCursor });
  assert.deepEqual([...first.nodes, ...second.nodes], all.nodes.slice(0, 6));
  assert.deepEqual(all.pageInfo.endCursor, null);

  const section = all.nodes.find(({ footer }: Section) => footer?.__typename === "PaginationSectionFooter");
  const next = { sectionGid: section.id, itemsAfter: section.items.pageInfo.endCursor };
  const [{ items }] = (await send("FeedSection", next, token)).feedSection;
  assert.notDeepEqual(items.nodes, section.items.nodes);

  const { id } = all.nodes.find(({ id }: Section) => id.endsWith("recently_viewed")).items.nodes[0].product;
  await send(`mutation Remove { productViewDelete(id: "${id}") { deletedProductViewId } }`, {}, token);
  const viewed = (await home({})).nodes.find((entry: Section) => entry.id.endsWith("recently_viewed"));
  assert.ok(!viewed.items.nodes.some(({ product }: { product: { id: string } }) => product.id === id));
});

test("what a user hides leaves home, and is back there when they unhide it", async () => {
  const token = await signIn();
  const productsOnHome = async () => {
    const { feed } = await send("HomeFeed", {}, token);
    return feed.sections.nodes
      .flatMap(({ items }: Section) => items?.nodes ?? [])
      .flatMap(({ product }: { product?: { id: string } }) => product?.id ?? []);
  };
  const [id] = await productsOnHome();
  await send("RecommendationHide", { id, type: "PRODUCT" }, token);
  assert.ok(!(await productsOnHome()).includes(id));
  const { userHiddenContent } = await send("UserHiddenContent", {}, token);
  assert.deepEqual(
    userHiddenContent.items.nodes.map(({ product }: { product: { id: string } }) => product.id),
    [id],
  );
  await send("UserHiddenContentUnhide", { productIds: [id], rezeIds: [], miniIds: [] }, token);
  assert.ok((await productsOnHome()).includes(id));
  assert.equal((await send("UserHiddenContent", {}, token)).userHiddenContent, null);
});

type Section = { id: string; footer?: { __typename: string }; items?: { nodes: object[] } };

test("a preview has another feed in the place of home", async () => {
  const token = await signIn();
  const firstIds = async (id: string, preview?: object) => {
    const headers = preview && { "x-preview": JSON.stringify(preview) };
    const { feed } = await send("FeedQuery", { id }, token, headers);
    return feed.sections.nodes.map((section: { id: string }) => section.id);
  };
  const wanted = await firstIds("offers");
  assert.deepEqual(await firstIds("home", { feeds: { home: "offers" } }), wanted);
  assert.notDeepEqual(await firstIds("home", { feeds: { home: "unheard-of" } }), wanted);
});
