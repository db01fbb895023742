import { InteractionType } from "@/analytics/vocabulary";
import type { SheetId } from "./claimSheetText";

/** The last one shows nothing: the screen goes with it. */
type Phase = SheetId | "Exit";

const shown: Record<Phase, InteractionType> = {
  WandIntro: InteractionType.TovoCashCollectCampaignSheetLoadedInitial,
  EnterEmail: InteractionType.TovoCashCollectCampaignSheetLoadedEnterEmail,
  VerifyEmail: InteractionType.TovoCashCollectCampaignSheetLoadedVerifyEmail,
  EnterPhoneNumber: InteractionType.TovoCashCollectCampaignSheetLoadedEnterPhoneNumber,
  VerifyPhoneNumber: InteractionType.TovoCashCollectCampaignSheetLoadedVerifyPhoneNumber,
  AlreadyClaimed: InteractionType.TovoCashCollectCampaignSheetLoadedAlreadyClaimed,
  ClaimSuccess: InteractionType.TovoCashCollectCampaignSheetLoadedClaimSuccess,
  GenericError: InteractionType.TovoCashCollectCampaignSheetLoadedGenericError,
  Exit: InteractionType.TovoCashCollectCampaignSheetLoadedExit,
};

/** Reported when the claim comes to this step. */
export const interactionEventForPhase = (phase: Phase) => shown[phase];

/** Reported once a step's button has done its work. */
export const pressedInPhase: Partial<Record<SheetId, InteractionType>> = {
  WandIntro: InteractionType.TovoCashCollectCampaignCtaTapped,
  EnterEmail: InteractionType.TovoCashCollectCampaignCtaEnterEmailTapped,
  VerifyEmail: InteractionType.TovoCashCollectCampaignCtaOpenEmailTapped,
  EnterPhoneNumber: InteractionType.TovoCashCollectCampaignCtaEnterPhoneTapped,
  AlreadyClaimed: InteractionType.TovoCashCollectCampaignCtaAlreadayClaimedTapped,
  ClaimSuccess: InteractionType.TovoCashCollectCampaignCtaClaimSuccessTapped,
  GenericError: InteractionType.TovoCashCollectCampaignCtaErrorTapped,
};
