import { highlight } from "./highlight";

test.each([
  ["The greatest fit, GREAT colour", "great", "The [great]est fit, [GREAT] colour"],
  ["a.b and axb", "a.b", "[a.b] and axb"],
  ["soft and warm", "soft warm", "soft and warm"],
  ["(new) size", "(new)", "[(new)] size"],
  ["plain", "", "plain"],
])("%s, searched for “%s”", (text, term, shown) => {
  expect(
    highlight(text, term)
      .map((piece) => (piece.isFound ? `[${piece.text}]` : piece.text))
      .join(""),
  ).toBe(shown);
});
