import { RewardVoucherCampaignScreenNameTypeEnum as ScreenName } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { PerformanceMeasureView } from "@/observability/screens/PerformanceMeasureView";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { TovoCashRewardVoucherCampaignDetailsDocument } from "../claim-sheets/campaignDetails.generated";
import { type CampaignDetails, customize } from "../claim-sheets/customization";
import type { SheetId } from "./claimSheetText";
import TovoCashCustomizableClaimView from "./TovoCashCustomizableClaimView";
import useTovoCashCampaignSheetInfo from "./useTovoCashCampaignSheetInfo";

interface Campaign {
  campaignHandle: string;
  voucherCode?: string;
}

/** Where a campaign's cash is claimed, by whoever followed a link to it. */
export function TovoCashRewardVoucherCampaignCollectScreen({
  route: { params },
}: {
  route: { params: Campaign };
}) {
  const { campaignHandle, voucherCode } = params;
  const { goBack } = useTovoNavigation();
  const { data, networkStatus, error, refetch } = useQuery(TovoCashRewardVoucherCampaignDetailsDocument, {
    variables: { handle: campaignHandle, voucherCode },
    // The link has just asked for it.
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
  });
  // Who signs in on the way leaves nothing in the cache, and is still at their claim.
  const [details, setDetails] = useState(data);
  if (data && !details) setDetails(data);

  const measured = usePerformanceMeasureProps({ interactiveData: details, networkStatus, error });
  const contents = () => {
    if (details)
      return <CampaignClaim campaignHandle={campaignHandle} voucherCode={voucherCode} details={details} />;
    if (error) return <QueryErrorView refetch={refetch} />;
    return <TovoCashCustomizableClaimView {...loading} onClose={goBack} />;
  };
  return <PerformanceMeasureView performanceMeasureProps={measured}>{contents()}</PerformanceMeasureView>;
}

const loading = {
  ...customize({ screen: ScreenName.CLAIM, defaults: { title: "", body: "", cta: null } }),
  sheetLoading: true,
  buttonLoading: false,
  showTerms: false,
  isSuccess: false,
  hasInput: false,
  onButtonPress: () => undefined,
};

const STEPS_WITH_INPUT: readonly SheetId[] = ["EnterEmail", "EnterPhoneNumber", "VerifyPhoneNumber"];

function CampaignClaim(campaign: Campaign & { details: CampaignDetails }) {
  const { sheetId, sheetParams, onButtonPress, buttonLoading, close } =
    useTovoCashCampaignSheetInfo(campaign);
  return (
    <TovoCashCustomizableClaimView
      sheetParams={sheetParams}
      onButtonPress={onButtonPress}
      onClose={close}
      sheetLoading={false}
      buttonLoading={buttonLoading}
      showTerms={sheetId === "WandIntro"}
      termsCopy={t("TovoCash.CampaignReward.Collect.Terms")}
      isSuccess={sheetId === "ClaimSuccess"}
      hasInput={STEPS_WITH_INPUT.includes(sheetId)}
    />
  );
}
