import { t } from "@/core/i18n/translator";
import { emailValid } from "@/core/lib/emailValid";
import { getClaimErrorTranslations } from "@/shop/rewards/claimErrors";
import type { CustomizationRequest } from "../claim-sheets/customization";

/** Where the claim of a campaign is. */
export type SheetId =
  | "WandIntro"
  | "EnterEmail"
  | "VerifyEmail"
  | "EnterPhoneNumber"
  | "VerifyPhoneNumber"
  | "AlreadyClaimed"
  | "ClaimSuccess"
  | "GenericError";

interface Params {
  sheetId: Exclude<SheetId, "ClaimSuccess">;
  /** Formatted. */
  voucherAmount?: string;
  email?: string;
  phoneNumber?: string;
  /** Of the refusal that a "GenericError" tells of. */
  errorCode?: string;
}

type SheetText = CustomizationRequest["defaults"];

const text = (key: string, params?: object) =>
  t(`TovoCash.CampaignReward.Collect.${key}`, params as Record<string, unknown>);

/** What each step of a claim says. `useTovoCashSuccessCustomization` has the words for its success. */
export function claimSheetText({ sheetId, ...params }: Params): SheetText {
  const { voucherAmount, email = "", phoneNumber = "", errorCode } = params;
  const step = (id: string) => ({ title: text(`Sheet.${id}.title`), body: text(`Sheet.${id}.body`, params) });
  switch (sheetId) {
    case "WandIntro":
      return {
        title: voucherAmount
          ? text("Sheet.Title.EligibleWithAmount", { amount: voucherAmount, ...params })
          : text("Sheet.Title.Eligible", params),
        body: text("Sheet.Body.Simple"),
        cta: text("Sheet.CTA.Eligible"),
        preferCustomCopy: true,
      };
    case "EnterEmail":
      return { ...step(sheetId), cta: text("Sheet.EnterEmail.cta"), ctaDisabled: !emailValid(email.trim()) };
    case "VerifyEmail":
      return { ...step(sheetId), cta: text("Sheet.VerifyEmail.cta") };
    case "EnterPhoneNumber":
      return { ...step(sheetId), cta: text("Sheet.EnterPhoneNumber.cta"), ctaDisabled: !phoneNumber };
    case "VerifyPhoneNumber":
      return { ...step(sheetId), cta: null };
    case "AlreadyClaimed":
      return {
        title: text("Sheet.Title.Ineligible"),
        body: text("Sheet.Body.AlreadyClaimed"),
        cta: text("Sheet.CTA.AlreadyClaimed"),
      };
    case "GenericError":
      if (errorCode) return getClaimErrorTranslations(errorCode);
      return { title: text("Error.Title"), body: text("Error.BodyDefault"), cta: text("Error.CTA") };
  }
}
