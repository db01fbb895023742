/*
 * Checks which commerce ids are found in a screen's parameters, with one row for each rule: order
 * and duplicates, skipped scopes, depth, accepted types, and missing parameters.
 */
import { commerceObjectIdsFromScreenParams } from "./screenParams";

const product = "gid://corvane/Product/1";
const order = "gid://corvane/Order/2";

test.each([
  [
    "each once, in order, outside the scopes",
    {
      id: product,
      nothing: null,
      list: [order, { again: product }],
      rezeScope: { id: "gid://corvane/Customer/3" },
    },
    [product, order],
  ],
  ["four levels down", { a: { b: [[{ id: product }]] } }, [product]],
  ["no deeper", { a: { b: [[{ c: { id: product } }]] } }, []],
  ["no other types or domains", { a: "gid://corvane/Reze/1", b: "gid://other/Product/1" }, []],
  ["no parameters", undefined, []],
])("finds what a screen shows: %s", (_, params, expected) => {
  // Comparing arrays checks the order too: the product comes first, and its repetition inside the
  // list adds nothing.
  expect(commerceObjectIdsFromScreenParams(params)).toEqual(expected);
});
