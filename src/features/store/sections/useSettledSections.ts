import { useMemo, useState } from "react";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { type StoreSectionRecord, useStoreScreenContext } from "@/features/store/page/context";

/**
 * The sections without those that have come since the user scrolled down: above what they read, one would push it
 * away. These wait until the user is back at the top.
 */
export function useSettledSections(sections: readonly StoreSectionRecord[]) {
  const { scrollY } = useStoreScreenContext();
  const [isAtTop, setAtTop] = useState(() => scrollY.get() <= 0);
  useAnimatedReaction(
    () => scrollY.get() <= 0,
    (now, before) => {
      if (now !== before) scheduleOnRN(setAtTop, now);
    },
  );
  const [settled, setSettled] = useState(sections);
  // The first ones push nothing away.
  if (settled !== sections && (isAtTop || settled.length === 0)) setSettled(sections);
  return useMemo(
    () => sections.filter(({ id }) => settled.some((known) => known.id === id)),
    [sections, settled],
  );
}
