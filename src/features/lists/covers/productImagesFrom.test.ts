import { productImagesFrom } from "./productImagesFrom";

const itemsWith = (pictures: string) =>
  [...pictures].map((url) => ({ variant: url === "_" ? null : { image: { url } } }));

test.each([
  ["aba_c", "abc"],
  ["__abcdefgh", "abcdef"],
])("a cover of %s shows %s", (pictures, shown) =>
  expect(productImagesFrom(itemsWith(pictures)).join("")).toBe(shown),
);
