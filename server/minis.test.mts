import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { readdirSync } from "node:fs";
import { test } from "node:test";
import { unzipSync } from "fflate";
import { runServer } from "./testing.mts";

const server = await runServer();

const { send, signInAsShopper: signIn } = server;

const granted = "grantedScopesV2 { name }";
const grant = (handle: string) =>
  `mutation { miniScopesGrant(miniHandle: "${handle}", scopes: [ORDERS]) { mini { ${granted} } userErrors { message } } }`;

test("every mini of the app is known by its name", async () => {
  const handles = ["standalone", "legacy"].flatMap((kind) =>
    readdirSync(`${import.meta.dirname}/../minis/${kind}`),
  );
  const fields = handles.map((handle, index) => `mini${index}: mini(handle: "${handle}") { name }`);
  const minis = Object.values(await send(`{ ${fields.join(" ")} }`, await signIn()));
  assert.deepEqual(
    handles.filter((_, index) => !minis[index]),
    [],
  );
});

test("a yes to a mini's scopes counts for this user and this mini", async () => {
  const accessToken = await signIn();
  const refused = await send(grant("nosy-neighbour"), accessToken);
  assert.equal(refused.miniScopesGrant.userErrors.length, 1);
  await send(grant("style-quiz"), accessToken);
  assert.deepEqual(
    await send(
      `{ mini(handle: "style-quiz") { ${granted} }
         other: mini(handle: "nosy-neighbour") { ${granted} }
         none: mini(handle: "nobody") { id } }`,
      accessToken,
    ),
    {
      mini: { grantedScopesV2: [{ name: "ORDERS" }] },
      other: { grantedScopesV2: [] },
      none: null,
    },
  );
});

test("a web mini's bundle is the one that its record promises", async () => {
  const { mini } = await send(`{ mini(handle: "style-quiz") { bundleUrl bundleChecksum } }`, await signIn());
  const archive = new Uint8Array(await (await fetch(mini.bundleUrl)).arrayBuffer());
  assert.equal(createHash("sha256").update(archive).digest("hex"), mini.bundleChecksum);
  assert.ok(unzipSync(archive)["style-quiz/index.html"]);
});

test("a page has the ways into minis that belong to it, without what the user has sent away", async () => {
  const accessToken = await signIn();
  const items = `... on MiniImageCollectionV2EntryPoint { items { externalId } }`;
  const search = `{ minisEntryPoints(locations: [STORE_PAGE]) { nodes { __typename ${items} } } }`;
  const findItems = async () => {
    const { minisEntryPoints } = await send(search, accessToken);
    return minisEntryPoints.nodes.find(({ items }: { items?: unknown }) => items).items;
  };
  const pictures = await findItems();
  assert.equal(pictures.length, 5);
  const [{ externalId }] = pictures;
  await send(
    `mutation { minisRecommendationHide(miniHandle: "marrowby", externalId: "${externalId}") { userErrors { message } } }`,
    accessToken,
  );
  assert.deepEqual(await findItems(), pictures.slice(1));
});

test("staff find the ways into minis by place and kind, and those that belong to no page", async () => {
  const accessToken = await signIn();
  const fields = "nodes { __typename ... on MiniDefaultCardEntryPoint { owner { __typename } } }";
  const { minisEntryPoints, minisPreviewEntryPoints } = await send(
    `{ minisEntryPoints(locations: [HOME_FEED], types: [DEFAULT_CARD]) { ${fields} }
       minisPreviewEntryPoints(productIds: [100101, 5]) { ${fields} } }`,
    accessToken,
  );
  const owners = minisEntryPoints.nodes.map(
    ({ owner }: { owner?: { __typename: string } }) => owner?.__typename,
  );
  assert.deepEqual(owners.slice(0, 4), ["DiscoveryProduct", "ProductTaxonomyNode", undefined, "Reze"]);
  assert.equal(minisPreviewEntryPoints.nodes.length, 2);
});
