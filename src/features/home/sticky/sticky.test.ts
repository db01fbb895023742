import { ITEM_HEIGHT } from "@/features/feed/sizes/stickyFeed";
import { cardLook, isCardFocused } from "./cardFocus";
import { getSnapOffsets } from "./snapOffsets";

const focusAt = (
  currentIndex: number,
  scrollY: number,
  groupFirstSection = false,
  maxAnimatedIndex = currentIndex,
) =>
  [0, 1, 2, 3].filter((card) =>
    isCardFocused(card, { currentIndex, maxAnimatedIndex, groupFirstSection, scrollY }),
  );

test.each([
  ["only the first card at the top", focusAt(1, 0), [0]],
  ["the second once the first is leaving", focusAt(1, ITEM_HEIGHT), [0, 1]],
  ["both under the user's deliveries", focusAt(1, 0, true), [0, 1]],
  ["what was seen before, after scrolling back", focusAt(1, ITEM_HEIGHT, false, 2), [0, 1, 2]],
])("in focus is %s", (_case, cards, expected) => {
  expect(cards).toEqual(expected);
});

test("a card shrinks as it leaves, and the last one stays", () => {
  const offsets = getSnapOffsets(3, false);
  const [, second = 0, third = 0] = offsets;
  expect(cardLook(0, offsets, false, second).scale).toBeCloseTo(0.9);
  expect(cardLook(1, offsets, false, second).scale).toBe(1);
  expect(cardLook(2, offsets, false, third)).toEqual({ opacity: 1, scale: 1 });
});
