import { WEB_SITES } from "@/core/endpoints";

export const TOVO_CASH_LINK = {
  helpCenter: `${WEB_SITES.helpCenter}/tovo/tovo-cash`,
  termsAndConditions: `${WEB_SITES.app}/tovo-cash-terms`,
} as const;
