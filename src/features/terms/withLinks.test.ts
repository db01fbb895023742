import { withLinks } from "./withLinks";

const a = { token: "{a}", text: "A", url: "https://a.example" };
const b = { token: "{b}", text: "B", url: "https://b.example" };

test.each([
  ["first {a} then {b}.", ["first ", a, " then ", b, "."]],
  ["{b}{a}", [b, a]],
  ["{a}, and {a} as written", [a, ", and {a} as written"]],
  ["without links", ["without links"]],
])("links stand where their tokens are in %s", (body, pieces) => {
  expect(withLinks(body, [b, a])).toEqual(pieces);
});
