import {
  ShoppingFeedSectionLayoutType as Kind,
  type ProductPreview,
  type RezePreview,
  type ShoppingFeedSectionLayoutType,
} from "@app/schema";
import { DisplayKind } from "@/features/feed/legacy/vocabulary";
import { hasTypename } from "@/features/feed/vocabulary/typename";

/** How the server wants a section of the older feed laid out. Only grids and rails say how their cards look. */
export interface SectionLayout {
  __typename?: string;
  kind?: ShoppingFeedSectionLayoutType | null;
  productPreview?: ProductPreview | null;
  rezePreview?: RezePreview | null;
  rows?: number | null;
}
type MaybeLayout = SectionLayout | null | undefined;

const displayKinds = new Map<string | null | undefined, DisplayKind>([
  [Kind.GRID, DisplayKind.GRID],
  [Kind.CAROUSEL, DisplayKind.CAROUSEL],
  [Kind.SINGLE, DisplayKind.SINGLE],
]);

/** A shelf, unless the server names another kind that the app knows. */
export const getDisplayKind = (kind: string | null | undefined): DisplayKind =>
  displayKinds.get(kind) ?? DisplayKind.SHELF;

export const isGridLayout = hasTypename("ShoppingFeedSectionGridLayout");
export const isShelfLayout = hasTypename("ShoppingFeedSectionRailLayout");

export const hasLayoutPreview = (layout: MaybeLayout) => isGridLayout(layout) || isShelfLayout(layout);
