// What the UI thread asks for every card while the user scrolls.
import { Platform } from "react-native";
import { ITEM_HEIGHT, ITEM_SPACING } from "@/features/feed/sizes/stickyFeed";

const ANIMATION_RANGE_OFFSET = ITEM_HEIGHT * 0.3;
const LOWER_BOUND_OFFSET = 0.8;
const UPPER_BOUND_OFFSET = 0.3;
const HAPTICS_OFFSET = ITEM_HEIGHT / 2;
/** Cards fade only on iOS. */
const TRAILING_OPACITY = Platform.OS === "ios" ? 0 : 1;
const TRAILING_SCALE = 0.9;

interface Focus {
  currentIndex: number;
  maxAnimatedIndex: number;
  groupFirstSection: boolean;
  scrollY: number;
}

export function isCardFocused(card: number, { currentIndex, maxAnimatedIndex, ...feed }: Focus) {
  "worklet";
  const isAtTop = !feed.groupFirstSection && currentIndex === 1 && feed.scrollY <= ITEM_HEIGHT - ITEM_SPACING;
  const middle = isAtTop ? 0 : currentIndex;
  if (!isAtTop && card <= maxAnimatedIndex) return true;
  return card >= middle - LOWER_BOUND_OFFSET && card <= middle + UPPER_BOUND_OFFSET;
}

export function isCardInView(card: number, snapOffsets: readonly number[], scrollY: number) {
  "worklet";
  return Math.abs((snapOffsets[card] ?? 0) - scrollY) <= HAPTICS_OFFSET;
}

/** A card shrinks and fades as it leaves the top. The last one has nowhere to go, and stays as it is. */
export function cardLook(
  card: number,
  snapOffsets: readonly number[],
  groupFirstSection: boolean,
  scrollY: number,
) {
  "worklet";
  const next = snapOffsets[card + 1];
  if ((groupFirstSection && card === 0) || next === undefined) return { opacity: 1, scale: 1 };
  const resting = groupFirstSection ? Math.max(card - 1, 0) : card;
  const top = resting > 0 ? (snapOffsets[resting] ?? 0) : 0;
  const start = top + ANIMATION_RANGE_OFFSET;
  const left = Math.min(1, Math.max(0, (scrollY - start) / (next - ITEM_SPACING - start)));
  return { opacity: 1 - left * (1 - TRAILING_OPACITY), scale: 1 - left * (1 - TRAILING_SCALE) };
}
