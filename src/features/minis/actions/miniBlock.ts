import type { LegacyTovoActions } from "@app/minis-platform";
import type { MiniExtensionContext } from "@/shop/minis/miniAppParams";

type LineItemAttributes = Parameters<LegacyTovoActions["updateLineItemAttributes"]>[0]["lineItemAttributes"];

/** What a page of the app lets the blocks in it do. */
export interface HostPageActions {
  /** Whether the page's buttons can buy. */
  onSetBuyButtonsEnabled?: (isEnabled: boolean) => void;
  /** All that this mini wants on the line that the page's buttons put into the cart. Others have lists of their own. */
  onUpdateLineItemAttributes?: (mini: { handle: string }, attributes: LineItemAttributes) => void;
}

/** What a mini draws into a page of the app. */
export interface MiniBlock {
  instance: {
    mini: { handle: string };
    /** Where in the page. */
    target: string;
    /** What the server has found for the mini to draw. */
    data?: unknown;
    /** It comes from a developer's computer. */
    isRemote?: boolean;
  };
  hostPageActions?: HostPageActions;
  extensionContext: MiniExtensionContext;
}
