import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { MoneyV2 } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { useSheet } from "@/shared/components/sheets/useSheet";
import type { ScreenCustomizations } from "./customization";

// A link can open them at any time, so this comes with the first load. The sheets come when they open.

const getDirectSheet = lazyScreen(
  () => import("./TovoCashClaimSheetDirect"),
  "TovoCashClaimSheetDirectConfigurator",
);
const getSheetV2 = lazyScreen(() => import("./TovoCashClaimSheetV2"), "TovoCashClaimSheetV2Configurator");

interface SheetRequest {
  campaignHandle: string;
  screenCustomizations?: ScreenCustomizations;
}

export interface DirectSheetRequest extends SheetRequest {
  amount?: MoneyV2;
}

/** Celebrates claimed cash. */
export function useTovoCashClaimSheetDirect() {
  const showSheet = useSheet();
  return useActions(() => ({
    show(request: DirectSheetRequest) {
      const Sheet = getDirectSheet();
      showSheet((dismiss) => <Sheet {...request} dismiss={dismiss} />, { cardPaddingBottom: "space-0" });
    },
  })).send;
}

export interface V2SheetRequest extends SheetRequest {
  claimedAmount?: MoneyV2;
  availableBalance?: MoneyV2;
  /** The claim was refused: the sheet says why. */
  errorCode?: string;
  /** Claims again after a lost answer. Gives what shows how it went. */
  tryAgain?: () => Promise<() => void>;
}

/** Celebrates claimed cash with the new balance, or says why there is none. */
export function useTovoCashClaimSheetV2() {
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    show(request: V2SheetRequest) {
      const { campaignHandle, errorCode } = request;
      const Sheet = getSheetV2();
      showSheet((dismiss) => <Sheet {...request} dismiss={dismiss} />, {
        cardPaddingBottom: "space-0",
        onDismiss: () =>
          reportEvent({
            type: "interaction",
            interactionType: errorCode
              ? InteractionType.TovoCashClaimErrorSheetV2Dismissed
              : InteractionType.TovoCashClaimSheetV2Dismissed,
            interactionValue: campaignHandle,
            uiComponentDescription: errorCode,
          }),
      });
    },
  })).send;
}
