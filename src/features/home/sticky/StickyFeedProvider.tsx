import { type ReadonlySignal, useSignalEffect } from "@preact/signals-react";
import { type ReactNode, useMemo } from "react";
import { type DerivedValue, useDerivedValue, useSharedValue } from "react-native-reanimated";
import { StickyFeedContext } from "@/features/feed/sticky/stickyFeedContext";

interface Props {
  scrollY: DerivedValue<number>;
  /** The first row is a short one that belongs to the second. */
  groupFirstSection: ReadonlySignal<boolean>;
  /** Where the list rests, by the index of its rows. */
  snapOffsets: ReadonlySignal<readonly number[]>;
  /** Of the first row in view, and of the furthest one so far. */
  currentIndex: DerivedValue<number>;
  maxAnimatedIndex: DerivedValue<number>;
  children: ReactNode;
}

/** Tells the cards of a sticky feed where the user is. */
export function StickyFeedProvider({
  scrollY,
  groupFirstSection: isFirstGrouped,
  snapOffsets: offsets,
  currentIndex: firstVisible,
  maxAnimatedIndex: furthest,
  children,
}: Props) {
  const snapOffsets = useSharedValue<readonly number[]>([]);
  const groupFirstSection = useSharedValue(false);
  useSignalEffect(() => {
    snapOffsets.set(offsets.value);
    groupFirstSection.set(isFirstGrouped.value);
  });
  const currentIndex = useDerivedValue(() => firstVisible.get() + 1);
  const maxAnimatedIndex = useDerivedValue(() => Math.max(firstVisible.get(), furthest.get()) + 1);
  const context = useMemo(
    () => ({ currentIndex, maxAnimatedIndex, offset: scrollY, scrollY, groupFirstSection, snapOffsets }),
    [currentIndex, maxAnimatedIndex, scrollY, groupFirstSection, snapOffsets],
  );
  return <StickyFeedContext value={context}>{children}</StickyFeedContext>;
}
