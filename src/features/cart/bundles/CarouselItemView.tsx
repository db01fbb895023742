import type { ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";

interface Props {
  id: string;
  /** In points. */
  width: number;
  onSeen: () => void;
  children: ReactNode;
}

/** All cards of a carousel are as high as the highest. */
export const CarouselItemView = ({ id, width, onSeen, children }: Props) => (
  <TrackingPixel
    // A line of the cart has the id of what it holds.
    id={`carousel-${id}`}
    minimumViewTime={250}
    onImpression={onSeen}
    style={{ width, flexGrow: 1 }}
  >
    {children}
  </TrackingPixel>
);
