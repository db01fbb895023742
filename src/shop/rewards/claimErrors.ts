import type { Eligibility, TovoCashRewardVoucherCampaignClaimUserErrorErrorCode } from "@app/schema";
import { t } from "@/core/i18n/translator";

type Code = Eligibility | TovoCashRewardVoucherCampaignClaimUserErrorErrorCode;

/** Nobody knows what became of the claim. Another try asks first, so that the cash comes once. */
export const UNANSWERED = "UNANSWERED";

const texts: Partial<Record<Code | typeof UNANSWERED, string>> = {
  NOT_ELIGIBLE_AFTER_ACTIVE_PERIOD: "Ended",
  NOT_ELIGIBLE_ALREADY_CLAIMED: "AlreadyClaimed",
  NOT_ELIGIBLE_ALREADY_USED_APP: "NotForYou",
  NOT_ELIGIBLE_BEFORE_ACTIVE_PERIOD: "NotYet",
  NOT_ELIGIBLE_CONNECTED_USERS_ALREADY_CLAIMED: "AlreadyClaimed",
  NOT_ELIGIBLE_EMAIL_IN_BLOCKLIST: "NotForYou",
  NOT_ELIGIBLE_FIRST_ACTIVE_OUTSIDE_TIMEFRAME: "NotForYou",
  NOT_ELIGIBLE_FOR_TOVO_CASH: "NotForYou",
  NOT_ELIGIBLE_INVALID_VOUCHER_CODE: "WrongCode",
  NOT_ELIGIBLE_NEVER_USED_APP: "NotForYou",
  NOT_ELIGIBLE_NO_ACCOUNT: "SignIn",
  NOT_ELIGIBLE_NOT_IN_TESSAN_SEGMENT: "NotForYou",
  NOT_ELIGIBLE_OUTSIDE_OF_GEO_BOUNDS: "NotHere",
  NOT_ELIGIBLE_PAY_NOT_VERIFIED: "ConfirmPhone",
  NOT_ELIGIBLE_PAY_VERIFIED: "NotForYou",
  NOT_ELIGIBLE_PUSH_NOTIFICATIONS_OFF: "PushesOff",
  NOT_ELIGIBLE_PUSH_NOTIFICATIONS_ON: "NotForYou",
  NOT_ELIGIBLE_TOVO_APP_NOT_ALLOWED: "NotForYou",
  NOT_ELIGIBLE_UNDISCLOSED_REASON: "NotForYou",
  NOT_ELIGIBLE_UNNACCEPTABLE_RISK_LEVEL: "NotForYou",
  NOT_ELIGIBLE_UNSUPPORTED_CURRENCY: "NotHere",
  NOT_ELIGIBLE_UNSUPPORTED_PHONE_COUNTRY: "NotHere",
  NOT_ELIGIBLE_VOUCHER_EXPIRED: "Ended",
  NOT_ELIGIBLE_VOUCHER_NOT_FOUND: "WrongCode",
  NOT_ELIGIBLE_WEB_NOT_ALLOWED: "NotForYou",
  REWARD_VOUCHER_CAMPAIGN_ELIGIBILITY_ERROR: "NotForYou",
  REWARD_VOUCHER_CAMPAIGN_NOT_ACTIVE: "Ended",
  REWARD_VOUCHER_CAMPAIGN_OUT_OF_VOUCHERS: "NoneLeft",
  UNANSWERED: "NoAnswer",
};

/** The user has only to sign in. */
export const needsSignIn = (errorCode: string) => texts[errorCode as Code] === "SignIn";

/** Why a campaign's cash couldn't be claimed, by the refusal's eligibility or else its code. */
export function getClaimErrorTranslations(errorCode: string | null | undefined) {
  const reason = `TovoCash.ClaimError.${texts[errorCode as Code] ?? "Generic"}`;
  return { title: t(`${reason}.Title`), body: t(`${reason}.Body`), cta: t(`${reason}.CTA`) };
}
