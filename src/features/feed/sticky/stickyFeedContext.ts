// What the feed whose cards snap into place tells its cards. The UI thread reads the values while the user scrolls.
import { createContext, useContext } from "react";
import { type DerivedValue, makeMutable } from "react-native-reanimated";

interface StickyFeed {
  /** Cards near this index are in focus. */
  currentIndex: DerivedValue<number>;
  /** How far the list is scrolled, in points. */
  offset: DerivedValue<number>;
  /** Cards up to this index have played their intro, and stay in focus. */
  maxAnimatedIndex: DerivedValue<number>;
  /** The first card is a short one that belongs to the second. */
  groupFirstSection: DerivedValue<boolean>;
  /** Where each card rests, by its index. */
  snapOffsets: DerivedValue<readonly number[]>;
  /** How far the list is scrolled, in points. */
  scrollY: DerivedValue<number>;
}

export const StickyFeedContext = createContext<StickyFeed>({
  currentIndex: makeMutable(0),
  offset: makeMutable(0),
  maxAnimatedIndex: makeMutable(0),
  groupFirstSection: makeMutable(false),
  snapOffsets: makeMutable<readonly number[]>([]),
  scrollY: makeMutable(0),
});

export const useStickyFeedContext = () => useContext(StickyFeedContext);

interface StickyFeedCard {
  isCurrentFocus: DerivedValue<boolean>;
  /** It lies within half its height of where it rests. */
  isInView: DerivedValue<boolean>;
  index: number;
}

export const StickyFeedCardContext = createContext<StickyFeedCard>({
  isCurrentFocus: makeMutable(false),
  isInView: makeMutable(false),
  index: 0,
});

export const useStickyFeedCardContext = () => useContext(StickyFeedCardContext);
