// Signs shoppers in on web pages: to the wallet on stores' own sites, and on the app's. On this server all of the
// stores share one cookie.
import { randomUUID } from "node:crypto";
import { type User, users } from "./sessions.mts";
import { runState } from "./state.mts";

const COOKIE = "pay_session";
/** Of the app's own site. */
export const APP_COOKIE = "app_session";

type Ticket = { userId: string; redirectUrl: string; endsAt: number };

const TICKET_MILLIS = 5 * 60_000;

const tickets = runState("payTickets", () => new Map<string, Ticket>());
const sessions = runState("paySessions", () => new Map<string, string>());

export function createTicket(user: User, redirectUrl: string) {
  const ticket = randomUUID();
  tickets().set(ticket, { userId: user.id, redirectUrl, endsAt: Date.now() + TICKET_MILLIS });
  return ticket;
}

export function redeemTicket(ticket: string, cookie = COOKIE): Response {
  const found = tickets().get(ticket);
  if (!found || found.endsAt < Date.now()) {
    return new Response("This address has run out. Open the page again.", { status: 410 });
  }
  const session = randomUUID();
  sessions().set(session, found.userId);
  if (cookie === APP_COOKIE) tickets().delete(ticket);
  return new Response(null, {
    status: 302,
    headers: {
      location: found.redirectUrl,
      "set-cookie": `${cookie}=${session}; Path=/; HttpOnly; SameSite=Lax`,
    },
  });
}

export function shopperOf(request: Request, cookie = COOKIE): User | undefined {
  const session = new RegExp(`(?:^|; )${cookie}=([^;]+)`).exec(request.headers.get("cookie") ?? "")?.[1];
  return session ? users().get(sessions().get(session) ?? "") : undefined;
}
