import type { MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";
import type { PageType } from "@/core/currentPage/pageType";

/** What a mini can be opened with, from a page or a link. */
export interface MiniTarget {
  /** Its handle, or "remote" for a bundle that a developer has built. */
  id: string;
  /** An address, or a path alone. */
  initialUrl?: string;
  /** Of a mini that runs on a developer's own server. */
  encodedDevParams?: string;
  /** Encoded when they come from a link. Every mini's link has some text here: they count for "remote" alone. */
  remoteMiniAppParams?: RemoteMiniParams | string;

  entryPoint?: MiniEntryPoint;
  /** Names one place on one page, so that the mini can have it hidden. */
  entryPointKey?: string;
  entryPointParams?: MiniEntryPointParams;
  extensionContext?: MiniExtensionContext;
  extensionData?: unknown;

  /** The page that opens the mini; by default the current one. */
  referringPageName?: string;
  referringPageValue?: string;
  referringPageViewUuid?: string;
}

/** Of the route "MiniApp". */
export interface MiniAppParams extends MiniTarget {
  screen: "mini";
  pageType?: PageType;
  pageValue?: string;
  autoReportPageView?: boolean;
}

/** Another mini opens above the one that is there. */
export function idOfOpenedMini({ id, encodedDevParams, remoteMiniAppParams: remote }: MiniTarget) {
  const build = id === "remote" && (typeof remote === "string" ? remote : remote?.handle);
  return [id, encodedDevParams, build].filter(Boolean).join();
}

/** Where and how the mini was opened. */
export interface MiniEntryPoint {
  location: MiniEntryPointLocationEnum;
  type?: MiniEntryPointTypeEnum;
  /** The pictures or videos beside the pressed one, as the server gave them. */
  collectionItems?: readonly unknown[] | null;
}

/** What the mini was opened for. All but the domain and `externalId` are global ids. */
export interface MiniEntryPointParams {
  rezeGID?: string;
  rezeDomain?: string;
  productGID?: string;
  productVariantGID?: string;
  /** The same as `orderGID`. */
  orderId?: string;
  orderGID?: string;
  categoryGID?: string;
  /** The mini's own id of what was pressed. */
  externalId?: string;
  [name: string]: string | undefined;
}

/** The block that opened the mini, and what its page shows. */
export interface MiniExtensionContext {
  extensionTarget: string;
  orderId?: string;
  productId?: string;
  rezeId?: string;
  /** What the block handed over. */
  extraData?: object;
}

/** A mini that is built and served apart from the app, by a developer. */
export interface RemoteMiniParams {
  /** Of the mini that it is a build of. */
  handle: string;
  bundleUrl: string;
  rnVersion: string;
  features?: readonly string[];
  /** The blocks that it draws. */
  extensionTargets?: readonly string[];
  /** Where its queries for the data of these blocks are. */
  extensionInputQueryUrlPrefix?: string;
  redirect?: unknown;
}
