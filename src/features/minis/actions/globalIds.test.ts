import { parseAndValidateGID } from "./globalIds";

test.each([
  ["gid://corvane/Reze/12", "rezeId", undefined],
  ["gid://other/Reze/12", "rezeId", "`other` is not a valid domain."],
  ["gid://corvane/Product/5", "rezeId", "Please provide the correct model for `rezeId`."],
  ["gid://corvane/Reze/abc", "rezeId", "We couldn't parse `rezeId`."],
  ["12", "productId", "We couldn't parse `productId`."],
  ["for you", "sectionId", "We couldn't parse `sectionId`."],
])("a mini's id %s as %s", (value, name, message) => {
  const read = () => parseAndValidateGID(value, name);
  if (message) expect(read).toThrow(message);
  else expect(read().modelId).toBe("12");
});
