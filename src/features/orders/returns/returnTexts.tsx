// What a return's state and reasons are called, the same everywhere.
import type { NonReturnableReason, ReturnReason, ReturnStatus } from "@app/schema";
import type { ReactNode } from "react";
import { textNameOf } from "@/core/format/textNameOf";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Text } from "@/shared/components/text/Text";

type Maybe<Value> = Value | null | undefined;

const statusNames: Partial<Record<ReturnStatus, string>> = {
  CANCELED: "Canceled",
  CLOSED: "Closed",
  DECLINED: "Declined",
  OPEN: "Open",
};
const textOf = (family: string) => (status: Maybe<ReturnStatus>) =>
  t(`Orders.Return.${family}.${(status && statusNames[status]) ?? "Requested"}`);

export const getReturnTitle = textOf("Status");
export const getShortReturnTitle = textOf("ShortStatus");
export const getReturnStatusBarTitle = textOf("StatusBar");

export function getStatusDescription(status: Maybe<ReturnStatus>) {
  const name = status === "OPEN" ? "Open" : status && statusNames[status] ? "Closed" : "Pending";
  return t(`Orders.Return.StatusPill.${name}`);
}

/** What happens next. Nothing for a return that is over. */
export function getReturnDetailsInfoTitle(status: Maybe<ReturnStatus>, rezeName: Maybe<string>) {
  if (status === "OPEN") return t("ReturnDetails.InfoSection.OpenTitle");
  return status === "REQUESTED" ? t("ReturnDetails.InfoSection.RequestedTitle", { rezeName }) : undefined;
}

const infoNames: Partial<Record<ReturnStatus, string>> = {
  CANCELED: "DeclinedCancelled",
  DECLINED: "DeclinedCancelled",
  OPEN: "Open",
  REQUESTED: "Requested",
};

interface Info {
  status: Maybe<ReturnStatus>;
  /** Where the store writes to. */
  checkoutEmail?: string | null;
}

export function getReturnDetailsInfoSubtitle({ status, checkoutEmail }: Info): ReactNode {
  const name = status && infoNames[status];
  if (!name) return undefined;
  const key = `ReturnDetails.InfoSection.${name}Subtitle`;
  if (!checkoutEmail) return t(key);
  return i18nWithReact(`${key}WithEmail`, {
    checkoutEmail: (
      <Text variant="bodySmall" color="text">
        {checkoutEmail}
      </Text>
    ),
  });
}

export const returnReasons: readonly ReturnReason[] = [
  "UNKNOWN",
  "UNWANTED",
  "WRONG_ITEM",
  "NOT_AS_DESCRIBED",
  "DEFECTIVE",
  "SIZE_TOO_LARGE",
  "SIZE_TOO_SMALL",
  "STYLE",
  "COLOR",
  "OTHER",
] as ReturnReason[];

export const getReturnReason = (reason: Maybe<ReturnReason>) =>
  reason && returnReasons.includes(reason)
    ? t("ReturnDetails.ReturnReason.Reason", {
        reasonText: t(`ReturnDetails.ReturnReason.${textNameOf(reason)}`),
      })
    : undefined;

const nonReturnableReasons: readonly string[] = [
  "FINAL_SALE",
  "OTHER",
  "RETURN_WINDOW_EXPIRED",
  "RETURNED",
  "UNFULFILLED",
];

export const getNonReturnableReason = (reason: Maybe<NonReturnableReason>) =>
  reason && nonReturnableReasons.includes(reason)
    ? t(`ReturnDetails.NonReturnableReason.${textNameOf(reason)}`)
    : undefined;
