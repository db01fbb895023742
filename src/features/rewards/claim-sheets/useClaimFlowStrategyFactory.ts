import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { isAppAddress } from "@/navigation/links/hosts";
import { openUrl } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { needsSignIn, UNANSWERED } from "@/shop/rewards/claimErrors";
import { collectCampaign, refusalOf } from "./collectCampaign";
import type { CampaignDetails, ScreenCustomizations } from "./customization";
import { useTovoCashClaimSheetDirect, useTovoCashClaimSheetV2 } from "./useClaimSheets";

export interface Campaign {
  handle: string;
  details: CampaignDetails;
}

export interface ClaimOptions {
  voucherCode?: string;
  /** Claims at once, where nothing has to be asked first. */
  skipInitialScreen?: boolean;
  /** An address that opens under the claim. */
  preClaimDestination?: string;
}

/** How a campaign's claim goes on, by the state of the user's wallet. */
interface ClaimFlowStrategy {
  confirmed: (campaign: Campaign, options: ClaimOptions) => Promise<void>;
  mustConfirmPhoneNumber: (campaign: Campaign, options: ClaimOptions) => void;
  unset: (campaign: Campaign, options: ClaimOptions) => void;
  unavailable: (campaign: Campaign, options: ClaimOptions) => void;
}

export function useClaimFlowStrategyFactory() {
  const client = useApolloClient();
  const { navigate } = useTovoNavigation();
  const { show: showDirectSheet } = useTovoCashClaimSheetDirect();
  const { show: showSheet } = useTovoCashClaimSheetV2();

  return useCallback(
    ({ details }: Campaign): ClaimFlowStrategy => {
      async function openCampaign({ handle }: Campaign, { voucherCode, preClaimDestination }: ClaimOptions) {
        await openBeneath(preClaimDestination);
        // A sign-in link that was mailed on the way looks for this route.
        navigate("TovoCash", {
          screen: "TovoCashRewardVoucherCampaignCollect",
          params: { campaignHandle: handle, voucherCode },
        });
      }
      async function claimAtOnce(campaign: Campaign, { preClaimDestination, ...options }: ClaimOptions) {
        await openBeneath(preClaimDestination);
        const showOutcome = await claim(campaign, options);
        showOutcome();
      }
      async function claim(campaign: Campaign, options: ClaimOptions): Promise<() => void> {
        const { handle } = campaign;
        const collection = await collectCampaign(client, { handle, voucherCode: options.voucherCode });
        const { screenCustomizations } = details.tovoCashRewardVoucherCampaign ?? {};
        const errorCode = refusalOf(collection);
        const amount = collection.rewardVoucher?.amount ?? undefined;
        const sheet = { campaignHandle: handle, screenCustomizations };
        if (!errorCode && getClaimFlowValue(screenCustomizations) === "direct") {
          return () => showDirectSheet({ ...sheet, amount });
        }
        const availableBalance = collection.availableBalance ?? undefined;
        const isWorthATry = errorCode && (errorCode === UNANSWERED || needsSignIn(errorCode));
        const tryAgain = isWorthATry ? () => claim(campaign, options) : undefined;
        return () => showSheet({ ...sheet, claimedAmount: amount, availableBalance, errorCode, tryAgain });
      }
      const open = (campaign: Campaign, options: ClaimOptions) => void openCampaign(campaign, options);
      return {
        confirmed: (campaign, options) =>
          (options.skipInitialScreen ? claimAtOnce : openCampaign)(campaign, options),
        mustConfirmPhoneNumber: open,
        unset: open,
        unavailable: open,
      };
    },
    [client, navigate, showDirectSheet, showSheet],
  );
}

/** How the campaign wants its claims to go. */
export const getClaimFlowValue = (entries: ScreenCustomizations | undefined) =>
  entries?.find(({ name }) => name === "flow")?.value;

/** The address comes from outside: only the app's own count. */
async function openBeneath(url: string | undefined) {
  if (url && isAppAddress(url)) await openUrl({ url });
}
