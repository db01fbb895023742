import { format } from "@/core/i18n/format";

/** As in "Jan 5, 2026"; empty when nobody knows. */
export const dateOf = (date: string | null | undefined) => format(date ?? "", "MMM d, yyyy");
