import assert from "node:assert/strict";
import { test } from "node:test";
import { runServer } from "./testing.mts";

const { send, signInAsGuest } = await runServer();

test("a review is its writer's own, though others have bought the same", async () => {
  const [writer, other] = [await signInAsGuest(), await signInAsGuest()];
  const create = `mutation { productReviewCreate(input: { lineItemId: "101", body: "Warm.", rating: 4 }) { userErrors { message } } }`;
  const reviewed = async (token: string) => {
    const { order } = await send(
      `{ order(id: "1") { lineItems { nodes { id productReview { body } } } } }`,
      token,
    );
    return order.lineItems.nodes.filter((line: { productReview: unknown }) => line.productReview).length;
  };
  await send(create, writer);
  assert.deepEqual([await reviewed(writer), await reviewed(other)], [1, 0]);
});
