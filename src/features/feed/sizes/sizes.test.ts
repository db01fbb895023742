import type { ContentItemSize } from "@app/schema";
import { getCardSize, getSectionHeight } from "./cardSize";
import { type CardWidthOptions, getCardWidth, getCompactCardWidth } from "./cardWidth";
import { stickyItemHeight } from "./stickyFeed";

test.each<[CardWidthOptions, number]>([
  [{ displayKind: "GRID" }, 169],
  [{ displayKind: "GRID", spaceBetweenCards: 0 }, 169],
  [{ displayKind: "GRID", spaceBetweenCards: 8, screenMargin: 8 }, 183],
  [{ displayKind: "GRID", cardsPerRow: 3, isAccessibleFontScale: true }, 350],
  [{ displayKind: "SHELF" }, 169],
  [{ displayKind: "SHELF", cardsPerRow: 2.5 }, 133.6],
  [{ displayKind: "SHELF", cardsPerRow: 1, shelfCardPeek: 100 }, 262],
  [{ displayKind: "SHELF", cardsPerRow: 1e-9 }, 346],
  [{ displayKind: "SINGLE" }, 350],
  [{ displayKind: "SINGLE", containerWidth: 358 }, 318],
])("a card of %j is %d wide on a phone of 390 points", (options, width) => {
  expect(getCardWidth({ containerWidth: 390, ...options })).toBeCloseTo(width);
});

test("thumbnails stand three in a row, two with very large text", () => {
  const grid = { displayKind: "GRID", containerWidth: 390, cardsPerRow: 5 } as const;
  expect(getCompactCardWidth(grid)).toBeCloseTo(108.67);
  expect(getCompactCardWidth({ ...grid, isAccessibleFontScale: true })).toBe(169);
});

test("an item size from a newer server is medium", () => {
  const sizes = ["XL", "XXL", "COMPACT", undefined] as (ContentItemSize | undefined)[];
  expect(sizes.map(getCardSize)).toEqual(["xl", "m", "m", "m"]);
});

test("half a screen comes before a whole one", () => {
  const options = ["SCREEN_SIZE_FULL", "SCREEN_SIZE_HALF"] as const;
  expect(getSectionHeight({ displayHints: { options } })).toBe("HALF");
  expect(getSectionHeight({})).toBeUndefined();
});

test.each([
  ["ios", 700, 500],
  ["ios", 844, 533],
  ["android", 800, 519.92],
])("a snapping card on %s in a window of %d points", (platform, windowHeight, height) => {
  expect(stickyItemHeight(windowHeight, platform)).toBeCloseTo(height);
});
