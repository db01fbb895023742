/** Invitations, registrations for drops, gifts and orders: whoever has the code has the thing. */
const SECRETS = /([?&](?:token|registrationToken|voucher_code|gift_code|buyer_token)=)[^&#]*/gi;

/** The link as it may stand in reports and events. */
export const redactLink = (url: string) => url.replace(SECRETS, "$1[REDACTED]");
