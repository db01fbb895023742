import type { MiniEntryPointLocationEnum, MiniEntryPointTypeEnum } from "@app/schema";
import { createContext, type ReactNode, useContext, useMemo } from "react";
import type { ExtensionTarget } from "../targets";

export interface MinisParams {
  /** Its handle. */
  miniAppID: string;
  environment: string;
  /** What the shopper pressed to open the mini. */
  entryPoint: MiniEntryPoint | null;
  /** Such as `externalID`, the collection's item that was pressed, and `rezeGID`, `rezeDomain` and `productGID`. */
  entryPointParams: Readonly<Record<string, string | undefined>> | null;
  /** What the server gives a block to show. Each mini has its own kind. */
  extensionData?: unknown;
  /** Of a block, and of a mini that was opened from one. */
  extensionContext?: ExtensionContext;
}

export interface MiniEntryPoint {
  location: MiniEntryPointLocationEnum;
  type: MiniEntryPointTypeEnum;
  /** Of collections alone. */
  collectionItems?: readonly MiniCollectionItem[] | null;
}

export interface MiniCollectionItem {
  /** The mini's own id of it. */
  externalId: string | null;
  rezeId?: string | null;
  image?: { url: string } | null;
  video?: { embeddedUrl: string | null } | null;
  /** In place of a film that doesn't play. */
  fallbackImage?: { url: string } | null;
  relatedProducts?: readonly { productId: string }[] | null;
}

/** Where in the app a block stands. */
export interface ExtensionContext {
  extensionTarget: ExtensionTarget;
  productId?: string;
  orderId?: string;
  rezeId?: string;
  /** What the block handed to the mini that it opened. */
  extraData?: object;
}

const MinisParamsContext = createContext<MinisParams | null>(null);

type Props = Omit<MinisParams, "entryPoint" | "entryPointParams"> &
  Partial<Pick<MinisParams, "entryPoint" | "entryPointParams">> & { children: ReactNode };

/** Tells a mini who it is and how it was opened. It stands around the other providers: sheets are drawn by these. */
export function MinisParamsProvider({
  miniAppID,
  environment,
  entryPoint = null,
  entryPointParams = null,
  extensionData,
  extensionContext,
  children,
}: Props) {
  const params = useMemo(
    () => ({ miniAppID, environment, entryPoint, entryPointParams, extensionData, extensionContext }),
    [miniAppID, environment, entryPoint, entryPointParams, extensionData, extensionContext],
  );
  return <MinisParamsContext value={params}>{children}</MinisParamsContext>;
}

export function useMinisParams(): MinisParams {
  const params = useContext(MinisParamsContext);
  if (!params) throw new Error("useMinisParams must be used within a MinisParamsContextProvider");
  return params;
}
