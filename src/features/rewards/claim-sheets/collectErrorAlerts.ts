import { t } from "@/core/i18n/translator";
import type { AlertParams } from "@/shared/components/alert/AlertBox";
import { getClaimErrorTranslations, UNANSWERED } from "@/shop/rewards/claimErrors";

interface Actions {
  onPositive: () => void;
  onCancel: () => void;
}

const alert = (reason: string) => ({
  title: t(`TovoCash.Collect.Error.${reason}Title`),
  message: t(`TovoCash.Collect.Error.${reason}Message`),
  cancelText: t("TovoCash.Collect.Error.Cancel"),
});

const withSupport = (reason: string, actions: Actions): AlertParams => ({
  ...alert(reason),
  positiveText: t("TovoCash.Collect.Error.Support"),
  ...actions,
});

// Why a voucher's cash didn't come, for `useAlert`.

export const GenericErrorAlert = (actions: Actions) => withSupport("", actions);

export const ClaimedErrorAlert = (actions: Actions) => withSupport("Claimed.", actions);

export const ExpiredErrorAlert = ({ onCancel }: Pick<Actions, "onCancel">): AlertParams => ({
  ...alert("Expired."),
  onCancel,
});

/** Its cash can have come all the same. */
export function UnansweredAlert(actions: Actions): AlertParams {
  const { title, body, cta } = getClaimErrorTranslations(UNANSWERED);
  const cancelText = t("TovoCash.Collect.Error.Cancel");
  return { title, message: body, positiveText: cta, cancelText, ...actions };
}
