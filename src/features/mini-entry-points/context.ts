import type { MiniEntryPointLocationEnum } from "@app/schema";
import { createContext, useContext } from "react";
import type { RelatedProductFragment } from "@/shop/minis/entry-points/entryPoints.generated";
import type { EntryPointOwner } from "@/shop/minis/entry-points/openingOf";
import type { MiniEntryPointParams } from "@/shop/minis/miniAppParams";
import type { EntryPointFragment } from "./entryPoints.generated";

export type EntryPoint = EntryPointFragment;
export type EntryPointOf<Kind extends EntryPoint["__typename"]> = Extract<EntryPoint, { __typename: Kind }>;

/** Of an image collection. */
interface SeenItem {
  /** Empty when its mini has none for it. */
  externalId: string;
  relatedProducts: readonly RelatedProductFragment[];
}

/** What a page reports besides the minis' own reports. */
interface EntryPointTracking {
  /** At every press, before the mini's own report. */
  onInteraction?: (context: EntryPointContextValue) => void;
  /** When an item of an image collection is first seen. */
  onItemImpression?: (item: SeenItem) => void;
}

export interface EntryPointContextValue {
  entryPoint: EntryPoint;
  /** Where it stands: the mini and all reports are told. */
  location: `${MiniEntryPointLocationEnum}`;
  /** Names this place on this page, so that the mini can have it hidden. */
  entryPointKey?: string;
  /** What the page knows. The owner wins over it. */
  temporaryEntryPointParams?: MiniEntryPointParams;
  owner?: EntryPointOwner | null;
  tracking?: EntryPointTracking;
}

export const EntryPointContext = createContext<EntryPointContextValue | undefined>(undefined);

/** The way into a mini that encloses the caller. */
export function useEntryPointContext(): EntryPointContextValue {
  const context = useContext(EntryPointContext);
  if (!context) throw new Error("This view must be used within an EntryPointProvider");
  return context;
}

/** Its entry point, for views that stand only where it is of this kind. */
export const useEntryPoint = <Kind extends EntryPoint["__typename"]>(..._kinds: Kind[]) =>
  useEntryPointContext().entryPoint as EntryPointOf<Kind>;
