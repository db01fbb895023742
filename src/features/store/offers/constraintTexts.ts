import { parseISO } from "date-fns/parseISO";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import type { OfferConstraintFragment } from "@/shop/store/offerConstraint.generated";

export type OfferConstraint = Pick<OfferConstraintFragment, "type" | "text">;

const endsInZone = /(Z|[+-]\d\d(:?\d\d)?)$/;

/** The server writes "2026-11-28 05:00:00 UTC", or an ISO date. A day without a time is that day everywhere. */
function readUtc(text: string) {
  const iso = text
    .trim()
    .replace(/ ?UTC$/, "")
    .replace(" ", "T");
  return parseISO(iso.includes("T") && !endsInZone.test(iso) ? `${iso}Z` : iso);
}

/** The day on which a discount ends, where the user is; what is no date stays as it is. */
export const renderReadableDate = (text: string) => format(readUtc(text), "MMM d") || text;

/** A condition of a discount as people read it. */
export function getConstraintText({ type, text }: OfferConstraint): string {
  if (!text || type !== "EXPIRY") return text ?? "";
  const end = readUtc(text);
  const date = format(end, "MMM d");
  return date ? t("Marketing.AutomaticDiscount.Expiry", { date, time: format(end, "h:mm aaa") }) : text;
}
