import { InteractionType } from "@/analytics/vocabulary";
import type { SheetId } from "./claimSheetText";

const shown: Record<SheetId, InteractionType> = {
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
export const interactionEventForPhase = (sheetId: SheetId) => shown[sheetId];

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
