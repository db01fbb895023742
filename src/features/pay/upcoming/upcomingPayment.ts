import { InstallmentsDetailsStatus, PaymentCardBrand } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { filterDefined, isDefined } from "@/core/lib/defined";
import { formatMoneyV2 } from "@/core/money";
import { getDateKey } from "@/features/pay/plan/installmentDates";
import { autopayKey } from "@/features/pay/plan/installmentMessages";
import { ratioOf } from "@/features/pay/plan/useMakePaymentStatus";
import type { InstallmentsOrderSummaryFragment, UpcomingPaymentFragment } from "./upcomingPayments.generated";

/** How pressing a payment is, for the colour of its first line. */
export type InstallmentsOrderDateLabelStatus = "due" | "overdue" | "upcoming";

const DAY = 86_400_000;

type Subject = InstallmentsOrderSummaryFragment;

export function getOrderLabelStatus({ status, nextDueDate }: Subject): InstallmentsOrderDateLabelStatus {
  if (status === "overdue") return "overdue";
  const days = Math.floor((Date.parse(nextDueDate ?? "") - Date.now()) / DAY);
  return days >= 6 ? "upcoming" : "due";
}

/** Empty for a status that the app doesn't know yet. */
export function getUpcomingPaymentStatusLine({ status, nextDueDate, autopayEnabled }: Subject): string {
  if (!status || !Object.values(InstallmentsDetailsStatus).includes(status)) return "";
  const { dateKey, daysLeft, formattedDate } = getDateKey(nextDueDate);
  if (status !== "due" || !formattedDate) return t(`Account.UpcomingPayments.${status}`);
  return t(`Account.UpcomingPayments.${autopayKey(autopayEnabled)}.${status}.${dateKey}`, {
    count: daysLeft,
    date: formattedDate,
  });
}

export const getRepaymentProgressLabel = ({ currentInstallment, totalInstallments }: Subject) =>
  isDefined(currentInstallment) && isDefined(totalInstallments)
    ? t("Account.UpcomingPayments.repayment_progress", {
        current: currentInstallment,
        total: totalInstallments,
      })
    : "";

const getCreditCardBrand = (brand: string | null | undefined) =>
  Object.values<string>(PaymentCardBrand).includes(brand ?? "") ? (brand as PaymentCardBrand) : null;

export type UpcomingPayment = ReturnType<typeof rowOf>;

/** The plans with their next payments, as rows. What is paid in other ways has none. */
export const mapInstallmentsOrderToUpcomingPayment = (
  orders: readonly UpcomingPaymentFragment[] | null | undefined,
) =>
  (orders ?? []).flatMap((order) =>
    order.subject?.__typename === "PayInstallmentsOrderSummary" ? rowOf(order, order.subject) : [],
  );

const rowOf = ({ id, reze, order }: UpcomingPaymentFragment, subject: Subject) => ({
  id,
  orderId: order?.id,
  title: reze?.name ?? "",
  shouldHighlightStatus: subject.status === "overdue",
  orderLabelStatus: getOrderLabelStatus(subject),
  statusLine: getUpcomingPaymentStatusLine(subject),
  amount: formatMoneyV2(subject.nextDueAmount) || undefined,
  paidRatio: ratioOf(subject.paymentProgress),
  logoImage: reze?.visualTheme?.logoImage,
  creditCardBrand: getCreditCardBrand(subject.creditCardBrand),
  creditCardLastDigits: subject.creditCardLastDigits,
  productImageUrls: filterDefined(order?.lineItems?.nodes.map(({ image }) => image?.url)),
  rezeId: reze?.id,
  repaymentProgressLabel: getRepaymentProgressLabel(subject),
});
