import { locale } from "@/platform/device";
import { WEB_SITES } from "./endpoints";

const language = locale.languageTag.split("-", 1)[0];
const inUsersLanguage = (address: string) => address.replace("/en/", `/${language}/`);

export const BUYER_PROFILE_HELP_URL = inUsersLanguage(
  `${WEB_SITES.helpCenter}/en/tovo/account-setup/profile`,
);
export const MERCHANT_REPORTING_HELP_CENTER_LINK = inUsersLanguage(
  `${WEB_SITES.helpCenter}/en/legal?utm_source=tovo_app#/report-a-merchant`,
);
export const SHOPPING_ACTIVITY_SYNC_LEARN_MORE_LINK = inUsersLanguage(
  `${WEB_SITES.helpCenter}/en/tovo/shopping/shopping-activity-sync/sync-shopping-cart`,
);
/** How stores recognise the user. The page above tells of carts that follow them. */
export const LEARN_MORE_SHOPPING_ACTIVITY_SYNC = `${WEB_SITES.helpCenter}/tovo/account-setup/shopping-checkout-sync`;
