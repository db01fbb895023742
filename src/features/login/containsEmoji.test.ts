import { containsEmoji } from "./containsEmoji";

test.each(["Zoë", "Anne-Marie O’Neil", "李小龙", "\u200D", "\uD83D"])("%j has no emoji", (text) => {
  expect(containsEmoji(text)).toBe(false);
});

test.each(["Ada 🚀", "👋🏽", "🇸🇪", "R2", "#", "*", "©"])(
  "%j has some, or what they are made from",
  (text) => {
    expect(containsEmoji(text)).toBe(true);
  },
);

test("it knows the 1431 code points of Unicode 16", () => {
  const all = Array.from({ length: 0x110000 }, (_, code) => String.fromCodePoint(code));
  expect(all.filter(containsEmoji)).toHaveLength(1431);
});
