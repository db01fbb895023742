import { differenceInYears } from "date-fns/differenceInYears";
import { format } from "@/core/i18n/format";

type Time = string | null | undefined;

export const getFormattedPasskeyDate = (date: Time): string => (date ? format(date, "MMM dd, yyyy") : "");

export const getHasPasskeyBeenUsedInThePastYear = (date: Time): boolean =>
  !!date && differenceInYears(new Date(), date) < 1;
