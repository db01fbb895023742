// A gift belongs to whoever opened its link, for as long as there are any.
import assert from "node:assert/strict";
import { test } from "node:test";
import { products } from "./samples/catalogue.mts";
import { runServer } from "./testing.mts";

const server = await runServer();

const linkTo = (isAvailable: boolean) => {
  const isMeant = ({ availableForSale }: { availableForSale: boolean }) => availableForSale === isAvailable;
  const product = products.find(({ variants }) => variants.some(isMeant));
  assert(product);
  const { id, store, variants } = product;
  return { reze_id: store.corvaneId, product_id: id, variant_id: variants.find(isMeant)?.id };
};

test("a gift is there again without its link, and a later one that has expired doesn't replace it", async () => {
  const { userTokenGenerate } = await server.send(
    "mutation { userTokenGenerate { token } }",
    await server.signInAsShopper(),
    {
      headers: { "x-tovo-mini-handle": "lumverra-mirror-mini" },
      api: "/minis/graphql",
    },
  );
  const { token } = userTokenGenerate;
  const ask = async (gift?: object, userToken = token) => {
    const answer = await fetch(`${server.url}/minis/lumverra`, {
      method: gift ? "PUT" : "GET",
      headers: { "x-mini-token": userToken },
      body: gift && JSON.stringify(gift),
    });
    return { status: answer.status, ...(await answer.json()) };
  };
  assert.equal((await ask()).status, 404);
  const given = await ask(linkTo(true));
  assert.equal(given.status, 200);
  assert.deepEqual(await ask(linkTo(false)), { status: 410, error: "This gift has expired" });
  assert.deepEqual(await ask(), given);
  assert.equal((await ask(undefined, "somebody")).status, 401);
});
