import type { MiniManifest } from "@app/minis-platform";
import type { devModeRateLimits } from "@app/minis-platform/vocabulary";
import { createContext, useContext } from "react";
import type { ConsentStatus, ScopeData } from "@/features/minis/scopes";
import type {
  MiniEntryPoint,
  MiniEntryPointParams,
  MiniExtensionContext,
  RemoteMiniParams,
} from "./miniAppParams";
import type { MiniInfoFragment } from "./miniInfo.generated";

/** In place of the mini; without a text its default shows. */
export interface MiniAppError {
  title?: string;
  message?: string;
}

/** Why a mini can't run. */
export type MiniNavigationError = "consentError" | "guestUser" | "miniNotFound" | "platformIncompatible";

/** A mini that runs: what it is, what it was opened for, and what it may do. */
export interface InMiniAppContextType {
  isRenderedInMini: true;
  /** With "remote:" before it for a bundle that a developer has built. */
  handle: string;
  /** The server's id of the mini, when it knows it. */
  uuid?: string;
  /** Null until the server has answered, and for whatever a developer runs. */
  mini: MiniInfoFragment | null;
  manifest: MiniManifest;
  /** What its info sheet shows. */
  miniInfoSheetData: MiniInfoFragment | null;

  /** A bundle that a developer has built. */
  isRemote: boolean;
  remoteMiniParams?: RemoteMiniParams;
  /** Of a mini that runs on a developer's own server. */
  encodedDevParams?: string;
  /** Only while a developer's mini runs. */
  rateLimitConfig?: typeof devModeRateLimits;

  /** Null until it is known, as the next one and the terms. */
  requiredScopes: readonly ScopeData[] | null;
  grantedScopes: readonly ScopeData[] | null;
  consent: ConsentStatus;
  /** Tells the server that the user agrees to all required scopes. Rejects when it doesn't take that. */
  acceptScopes: () => Promise<void>;
  hasAcceptedTermsAndPrivacy: boolean | null;
  /** Stored for the next time, too. */
  setHasAcceptedTermsAndPrivacy: (hasAccepted: boolean) => void;
  /** Of the device, such as CAMERA. */
  approvedPermissions: readonly string[];
  /** Two can be asked for at once, so it goes out from those that are approved by then. */
  setApprovedPermissions: (change: (approved: readonly string[]) => readonly string[]) => void;

  /** An address, or a path alone. */
  initialUrl?: string;
  entryPoint?: MiniEntryPoint;
  entryPointKey?: string;
  entryPointParams?: MiniEntryPointParams;
  extensionContext?: MiniExtensionContext;
  extensionData?: unknown;

  /** Absent, too, while the mini is still looked up: `isLoading` tells. */
  navigationError?: MiniNavigationError;
  setNavigationError: (error: MiniNavigationError | undefined) => void;
  isLoading: boolean;
  miniAppError?: MiniAppError;
  setMiniAppError: (error: MiniAppError | undefined) => void;
  onMiniFailedToRun?: (error: unknown) => void;

  /** The closing animation runs, and the mini's screen goes when it ends. */
  isMiniAppClosing: boolean;
  setIsMiniAppClosing: (isClosing: boolean) => void;

  /** One more line in the mini's info sheet. */
  customInfoSheetAction?: MiniInfoSheetAction;
  setCustomInfoSheetAction: (action: MiniInfoSheetAction | undefined) => void;

  /** For the carts that the mini fills, by the store's number on the commerce platform. */
  discountCodeByRezeCorvaneId: { readonly [corvaneId: string]: string };
  setRezeDiscountCodeInCart: (discount: { rezeCorvaneId: string; discountCode: string }) => void;
}

export interface MiniInfoSheetAction {
  text: string;
  onPress: (close: () => void) => void;
}

type Outside = { isRenderedInMini: false } & {
  [field in Exclude<keyof InMiniAppContextType, "isRenderedInMini">]?: undefined;
};

const outside: Outside = { isRenderedInMini: false };

/** Filled by `MiniAppContextProvider`. */
export const MiniAppContext = createContext<InMiniAppContextType | Outside>(outside);

/** The mini that encloses the caller. Where there must be one, ask for it with `true`. */
export function useMiniAppContext(strict: true): InMiniAppContextType;
export function useMiniAppContext(strict?: false): InMiniAppContextType | Outside;
export function useMiniAppContext(strict = false) {
  const context = useContext(MiniAppContext);
  if (strict && !context.isRenderedInMini) {
    throw new Error("useMiniAppContext(true) must be used within a MiniAppContextProvider");
  }
  return context;
}
