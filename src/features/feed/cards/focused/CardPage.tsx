import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { type ReactNode, useContext } from "react";
import { InSightContext } from "@/platform/visibility/IntersectionObserver";
import { Box } from "@/shared/components/box/Box";

interface Props {
  index: number;
  /** Of the page that the card shows. */
  shownIndex: ReadonlySignal<number>;
  /** In points. Pages are square. */
  width: number;
  children: ReactNode;
}

/** One of the pages in a card, which cuts off the others: they can lie on the screen, and nobody sees them. */
export function CardPage({ index, shownIndex, width, children }: Props) {
  const isCardInSight = useContext(InSightContext);
  const isInSight = useComputed(() => isCardInSight.value && shownIndex.value === index);
  return (
    <InSightContext value={isInSight}>
      <Box width={width} height={width}>
        {children}
      </Box>
    </InSightContext>
  );
}
