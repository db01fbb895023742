import { format } from "@/core/i18n/format";

/** Such as "Tue, Mar 5". Empty without a time. */
export const formatPromisedDay = (time: string | null | undefined) =>
  time ? format(time, "EEE, MMM d") : "";
