// Minis draw blocks into pages that stand below them. So `src/app/` registers what draws these, and it comes when the
// first page has a block: most have none.
import { signal } from "@preact/signals-react";
import type { ComponentType } from "react";
import type { HostPageActions } from "@/features/minis/actions/miniBlock";
import type { MiniExtensionContext } from "../miniAppParams";
import type { MiniExtensionFragment } from "./extensions.generated";

/** What the server has found for a mini to draw in one place of a page. */
export type ExtensionInstance = MiniExtensionFragment;

export interface PollingOptions {
  /** Milliseconds between two questions; none are repeated without it. */
  pollInterval?: number;
  /** After so many milliseconds nothing is repeated any more. */
  pollTimeout?: number;
}

interface PlaceProps {
  hostPageActions?: HostPageActions;
  extensionContext: MiniExtensionContext;
}

export interface ProductionTargetProps extends PlaceProps {
  extensionInstances?: readonly ExtensionInstance[];
}

export type DevelopmentTargetProps = PlaceProps & PollingOptions;

interface BlockViews {
  ProductionExtensionTarget: ComponentType<ProductionTargetProps>;
  /** For the build that a developer runs. */
  DevelopmentExtensionTarget: ComponentType<DevelopmentTargetProps>;
  /** Gets the files of these blocks, so that they stand at once when they are drawn. Never rejects. */
  fetchBlocks: (instances: readonly ExtensionInstance[]) => Promise<unknown>;
}

let load: (() => Promise<BlockViews>) | undefined;

/** Empty until a page has had something to draw. */
export const blockViews = signal<BlockViews | undefined>(undefined);

export function registerBlockViews(loadViews: () => Promise<BlockViews>) {
  load = loadViews;
}

/** Resolves when the blocks can be drawn at once. */
export async function prepareBlocks(instances: readonly ExtensionInstance[]) {
  const views = await load?.();
  await views?.fetchBlocks(instances);
  blockViews.value = views;
}
