import { WEB_SITES } from "@/core/endpoints";

export const TOVO_CASH_LINK = { termsAndConditions: `${WEB_SITES.app}/tovo-cash-terms` } as const;
