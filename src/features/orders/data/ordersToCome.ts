import type { EventId } from "@/core/eventBusEvents";

/** After these the server finds orders that it has only a while later. */
export const BRING_ORDERS_LATER = [
  "outlook_account_added",
  "account_automated_with_tovo",
  "account_automated_with_gmail",
  "account_automated_with_outlook",
] as const satisfies readonly EventId[];

/** How a list asks for them. */
export const UNTIL_THEY_COME = { pollInterval: 1000, pollCount: 5, exponential: true };
