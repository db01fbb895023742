import type { Heading } from "../questions/content";

/** A page of the results. */
export interface CarouselItemData {
  /** Its place among the three. */
  order: 0 | 1 | 2;
  question: Heading;
  /** Stands above the heading. */
  superText?: string;
  /** Both are numbers on the commerce platform. */
  productId?: number;
  rezeId?: number;
  imgUrl?: string;
}
