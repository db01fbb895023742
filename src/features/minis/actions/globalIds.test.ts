import { parseAndValidateTovoActionParams } from "./globalIds";

test.each([
  [{ rezeId: "gid://corvane/Reze/12", productId: "gid://tovo/Product/5", quantity: 2 }, undefined],
  [{ rezeId: "gid://other/Reze/12" }, "`other` is not a valid domain."],
  [{ rezeId: "gid://corvane/Product/5" }, "Please provide the correct model for `rezeId`."],
  [{ rezeId: "gid://corvane/Reze/abc" }, "We couldn't parse `rezeId`."],
  [{ productId: "12" }, "We couldn't parse `productId`."],
  [{ sectionId: "for you" }, "We couldn't parse `sectionId`."],
])("a mini's parameters %j", (params, message) => {
  const read = () => parseAndValidateTovoActionParams(params);
  if (message) expect(read).toThrow(message);
  else expect(read()).toMatchObject({ rezeId: { modelId: "12" }, quantity: 2 });
});
