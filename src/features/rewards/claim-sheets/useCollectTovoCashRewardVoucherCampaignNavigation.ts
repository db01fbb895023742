import { useApolloClient } from "@apollo/client/react";
import { PayConfirmStatus } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { TovoCashRewardVoucherCampaignDetailsDocument } from "./campaignDetails.generated";
import { type ClaimOptions, useClaimFlowStrategyFactory } from "./useClaimFlowStrategyFactory";

interface Request extends ClaimOptions {
  campaignHandle: string;
}

/** Leads who has followed a campaign's link to its cash. Never fails: who can't be led there sees home. */
export function useCollectTovoCashRewardVoucherCampaignNavigation() {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { isVerifiedUser } = useAuthentication();
  const makeClaimFlowStrategy = useClaimFlowStrategyFactory();

  const { send } = useActions(() => ({
    async start({ campaignHandle: handle, ...options }: Request) {
      const { data: details } = await client.query({
        query: TovoCashRewardVoucherCampaignDetailsDocument,
        variables: { handle, voucherCode: options.voucherCode },
        fetchPolicy: "network-only",
      });
      if (!details) throw new Error("TovoCashRewardVoucherCampaignDetailsQuery returned null");
      const campaign = { handle, details };
      const strategy = makeClaimFlowStrategy(campaign);
      if (isAskingForPhoneCode(navigation.getState().routes.at(-1))) navigation.goBack();

      const needsWallet = details.tovoCashRewardVoucherCampaign?.requirePayVerification ?? false;
      if (!needsWallet && isVerifiedUser.peek()) return strategy.confirmed(campaign, options);
      switch (details.payUserStatus?.status) {
        case PayConfirmStatus.confirmed:
          return strategy.confirmed(campaign, options);
        case PayConfirmStatus.must_confirm_phone_number:
          return strategy.mustConfirmPhoneNumber(campaign, options);
        case PayConfirmStatus.unset:
          return strategy.unset(campaign, options);
        case PayConfirmStatus.unavailable:
          return strategy.unavailable(campaign, options);
      }
    },
    async navigateToCampaign(request: Request) {
      try {
        await send.start(request);
      } catch (error) {
        bugsnag.error(error);
        navigation.navigate("App", { screen: "Home" });
      }
    },
  }));
  return send.navigateToCampaign;
}

/** The app asks for it by itself at its start. */
const isAskingForPhoneCode = (route: { name: string; params?: object } | undefined) =>
  route?.name === "PayVerification" ||
  (route?.params as { screen?: string } | undefined)?.screen === "PayVerifyCodeAccelerated";
