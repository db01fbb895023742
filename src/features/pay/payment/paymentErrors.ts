import { t } from "@/core/i18n/translator";

/** Why a payment failed, by the server's own codes where it has one. */
export const MakePaymentError = {
  CardDeclined: "card_declined",
  CardExpired: "card_expired",
  ChargeTransferConflict: "charge_transfer_conflict",
  Generic: "generic",
  InvalidCard: "invalid_card",
  No3DSChallenge: "no_3ds_challenge",
  PaymentError: "payment_error",
  TransferAmountError: "transfer_amount_error",
  TransferAmountOverCharge: "transfer_amount_over_charge",
  TransferAmountUnderMin: "transfer_amount_under_min",
  TransferCardDeniedBanned: "transfer_card_denied_banned",
  TransferChargeExternalAssignee: "transfer_charge_external_assignee",
  TransferDenied: "transfer_denied",
  TransferDeniedLastNameMismatch: "transfer_denied_last_name_mismatch",
  TransferDeniedPendingCharge: "transfer_denied_pending_charge",
  TransferUnauthorized: "transfer_unauthorized",
} as const;
export type MakePaymentError = (typeof MakePaymentError)[keyof typeof MakePaymentError];

const known = new Set<string>(Object.values(MakePaymentError));

export const mapPaymentErrors = (message: string | null | undefined): MakePaymentError =>
  message && known.has(message) ? (message as MakePaymentError) : MakePaymentError.Generic;

const texts: Partial<Record<MakePaymentError, string>> = {
  [MakePaymentError.CardDeclined]: "CardDeclined",
  [MakePaymentError.TransferCardDeniedBanned]: "CardDeclined",
  [MakePaymentError.CardExpired]: "CardExpired",
  [MakePaymentError.InvalidCard]: "InvalidCard",
  [MakePaymentError.TransferAmountError]: "AmountError",
  [MakePaymentError.TransferAmountOverCharge]: "AmountOverCharge",
  [MakePaymentError.TransferAmountUnderMin]: "AmountUnderMin",
  [MakePaymentError.TransferDeniedLastNameMismatch]: "LastNameMismatch",
};

/** What the payment's form says is wrong, the gravest first. */
export function getErrorBannerText(
  hasDisclosureFailed: boolean,
  areCardsDisabled: boolean,
  error: MakePaymentError | null | undefined,
): string | undefined {
  if (hasDisclosureFailed) return t("Pay.MakeInstallmentPayment.DisclosureErrorMessage");
  if (error && error !== MakePaymentError.No3DSChallenge) {
    return t(`Pay.MakeInstallmentPayment.ErrorMessages.${texts[error] ?? "Generic"}`);
  }
  return areCardsDisabled ? t("Pay.InstallmentsPaymentSettings.DisableActionsBanner") : undefined;
}
