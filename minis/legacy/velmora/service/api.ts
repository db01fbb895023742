import { PARTNERS } from "@app/minis-platform/partners";

export const ORIGIN = PARTNERS.velmora;

interface Content {
  body?: object;
  headers: Record<string, string>;
}

const post = (path: string, { body, headers }: Content) => ({
  url: `${ORIGIN}/tovo-mini/ty/v1/${path}`,
  options: {
    method: "POST",
    body: body ? JSON.stringify(body) : null,
    headers: { Accept: "application/json", "Content-Type": "application/json", ...headers },
  },
});

/** The partner's offer service: it says what is offered, and makes the checkout for whoever accepts. */
export const API = {
  offer: (content: Content) => post("offer", content),
  accept: (content: Content) => post("accept", content),
};

/** The number in a global id. Empty without one. */
export const execId = (globalId: string | null | undefined) => /\d+/.exec(globalId ?? "")?.[0] ?? "";
